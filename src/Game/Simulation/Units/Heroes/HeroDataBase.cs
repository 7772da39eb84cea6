using Engine.Sound;

namespace Simulation;

/// <summary>The definition of a hero, kept for the whole game with what the player has made of it: evolution, skin, trinket.</summary>
public class HeroDataBase : UnitHealthyDataBase
{
    /// <summary>The colour class of the ultimate.</summary>
    public enum UltiCatagory
    {
        GREEN = 0,
        BLUE = 1,
        ORANGE = 2,
        RED = 3,
    }

    public const int EVOLVE_LEVEL_MAX = 6;
    /// <summary>Seconds after which a hero may take another trinket.</summary>
    public const float TrinketEquipPeriod = 60f;
    private const int NUM_GEARS = 3;

    /// <summary>Upgrades needed to complete each level. The last two entries lie past the level cap.</summary>
    public static readonly int[] LEVEL_XPS =
    [
        6, 6, 6, 6, 6, 7, 7, 7, 7, 7,
        8, 8, 8, 8, 8, 9, 9, 9, 9, 9,
        10, 10, 10, 10, 10, 12, 12, 12, 12, 12,
        12, 12, 12, 12, 12, 12, 12, 12, 12, 12,
        12, 12, 12, 12, 12, 14, 14, 14, 14, 14,
        16, 16, 16, 16, 19, 19, 19, 19, 19, 19,
        21, 21, 21, 21, 21, 21, 21, 21, 21, 21,
        22, 22, 22, 22, 22, 22, 22, 22, 22, 22,
        22, 22, 22, 22, 22, 22, 22, 22, 22, 22,
        22, 9999999, -1,
    ];

    /// <summary>Scraps for the next evolution, by evolve level.</summary>
    public static readonly double[] EVOLVE_COSTS = [20, 100, 200, 500, 1000, 3000, -1];

    public int evolveLevel;
    /// <summary>Per branch, the furthest node that the skill screen has ever shown within reach.</summary>
    public int[] skillBranchesEverUnlocked = new int[2];
    public SkinData equippedSkin;
    public HeroClass heroClass;
    public string id;
    public string nameKey;
    public string descKey;
    public float durRevive;
    public SkillTree skillTree;
    /// <summary>The template: fielded heroes fight with copies.</summary>
    public Weapon weapon;
    public Sound soundDeath;
    public Sound soundRevive;
    public Sound soundVoDeath;
    public Sound soundVoRevive;
    public Sound soundVoSpawn;
    public Sound soundVoLevelUp;
    public AudioClip[] soundVoItem;
    public Sound soundVoWelcome;
    public Sound soundVoEnvChange;
    public AudioClip[] soundVoSelected;
    public AudioClip[] soundVoCheer;
    public Trinket? trinket;
    public float trinketEquipTimer;
    public UltiCatagory ultiCatagory;

    public string GetId() => id;

    /// <summary>All three gears of the hero must have reached at least its evolve level.</summary>
    public bool CanEvolve(List<Gear> gears)
    {
        if (evolveLevel == EVOLVE_LEVEL_MAX)
            return false;
        int numOwned = 0;
        int lowestLevel = EVOLVE_LEVEL_MAX;
        for (int i = 0; i < gears.Count; i++)
        {
            if (gears[i].data.belongsTo != this)
                continue;
            numOwned++;
            lowestLevel = Math.Min(lowestLevel, gears[i].level);
        }

        return numOwned == NUM_GEARS && lowestLevel >= evolveLevel;
    }
}
