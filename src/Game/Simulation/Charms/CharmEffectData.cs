namespace Simulation;

/// <summary>The player's record of one charm; there is one object a charm, shared by drafts, runs and screens.</summary>
public abstract partial class CharmEffectData
{
    public const double GLOBAL_BONUS_PER_LEVEL = 1.15;

    private const int NUM_LEVEL_UPS = 19;

    // What a level costs to leave.
    public static readonly int[] DUPLICATES_NEEDED_FOR_LEVEL_UP = new int[NUM_LEVEL_UPS];
    public static readonly double[] SCRAPS_NEEDED_FOR_LEVEL_UP = new double[NUM_LEVEL_UPS];

    public CharmDataBase baseData;

    /// <summary>-1 while the charm is not owned.</summary>
    public int level = -1;

    public int unspendDuplicates;
    public bool isNew;

    static CharmEffectData()
    {
        for (int level = 0; level < NUM_LEVEL_UPS; level++)
        {
            DUPLICATES_NEEDED_FOR_LEVEL_UP[level] = 10 + 5 * level;
            SCRAPS_NEEDED_FOR_LEVEL_UP[level] = 150 + 50 * level;
        }
    }

    public string nameKey => baseData.nameKey;
    public string descKey => baseData.descKey;
    public string activationKey => baseData.actvKey;
    public string GetName() => LM.Get(nameKey);
    public bool IsLocked() => level < 0;
    public bool IsMaxed() => level >= baseData.maxLevel - 1;

    /// <summary>Whether there are copies enough; a maxed charm is for the caller to refuse.</summary>
    public bool CanLevelUp() => !IsLocked() && unspendDuplicates >= GetNeededDuplicateToLevelUpFromLevel(level);

    public void LevelUp()
    {
        int need = GetNeededDuplicateToLevelUpFromLevel(level);
        if (unspendDuplicates >= need)
        {
            level++;
            unspendDuplicates -= need;
        }
    }

    public float GetProgress() =>
        GameMath.Clamp((float)unspendDuplicates / GetNeededDuplicateToLevelUpFromLevel(level), 0f, 1f);

    public string GetProgresString() => unspendDuplicates + "/" + GetNeededDuplicateToLevelUpFromLevel(level);

    /// <summary>Turns copies into levels, as many as they are worth.</summary>
    public void SpendDuplicated() => level = ConvertDuplicateToLevel(level, baseData.maxLevel, ref unspendDuplicates);

    public double GetUniversalBonus() => GetUniversalBonus(level + 1);
    public static double GetUniversalBonus(int level) => GameMath.PowInt(GLOBAL_BONUS_PER_LEVEL, level);
    public static int GetNeededDuplicateToLevelUpFromLevel(int level) => DUPLICATES_NEEDED_FOR_LEVEL_UP[level];
    public static double GetNeededScrapToLevelUpFromLevel(int level) => SCRAPS_NEEDED_FOR_LEVEL_UP[level];

    /// <summary>Every level costs what the first one does; at the top the price is charged once more for nothing.</summary>
    public static int ConvertDuplicateToLevel(int currentLevel, int maxLevel, ref int duplicateCount)
    {
        int need = DUPLICATES_NEEDED_FOR_LEVEL_UP[currentLevel];
        int top = Math.Max(currentLevel, maxLevel - 1);
        int level = currentLevel;
        while (duplicateCount >= need)
        {
            duplicateCount -= need;
            if (level == top)
                break;
            level++;
        }

        return level;
    }
}
