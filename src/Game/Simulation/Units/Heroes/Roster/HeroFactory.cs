using Engine.Sound;

namespace Simulation;

/// <summary>Builds the definitions of all heroes with their gears. Sizes are as drawn: the game state scales them once all are built.</summary>
public static partial class HeroFactory
{
    public static readonly float ANIM_FPS = 30f;
    private const float REVIVE_DURATION = 10f;

    private static SoundArchieve Clips => SoundArchieve.inst;

    /// <summary>Animation frames as seconds.</summary>
    public static float GD(float numFrames) => numFrames / ANIM_FPS;

    private static SoundVariedSimple Vary(AudioClip[] clips, float volume) => new(clips, volume);

    private static HeroDataBase WithCommonStats(HeroDataBase hero)
    {
        hero.critChance = HeroConstants.CRIT_CHANCE;
        hero.critFactor = HeroConstants.CRIT_FACTOR;
        hero.durRevive = REVIVE_DURATION;
        return hero;
    }

    private static void AddGear(
        List<GearData> allGears, HeroDataBase hero, string nameKey, GearData.UniversalBonusType universalBonusType, SkillTreeNode skillToLevelUp) =>
        allGears.Add(new GearData
        {
            nameKey = nameKey,
            universalBonusType = universalBonusType,
            skillToLevelUp = skillToLevelUp,
            belongsTo = hero,
        });
}
