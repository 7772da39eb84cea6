namespace Static;

public static partial class PlayerStats
{
    /// <summary>One more than ten heroes must have evolved for an EVOLVE_ALL tier.</summary>
    private const int NUM_EVOLVED_HEROES = 11;

    // Taps come many times a second: only the next tier is looked at.
    private static int numTapTiersEarned;

    public static void Initialize()
    {
        iapsMade = [];
        achievements = [];
        foreach (string[] family in AchievementFamilies.ids)
        {
            var tiers = new Dictionary<string, bool>();
            foreach (string id in family)
                tiers.Add(id, false);
            achievements.Add(tiers);
        }
        numTapTiersEarned = 0;
    }

    /// <summary>Earns the tap achievements already due, without counting a tap.</summary>
    public static void CheckTapAchievement()
    {
        int[] thresholds = AchievementFamilies.thresholds[AchievementFamilies.TAP];
        while (numTapTiersEarned < thresholds.Length && numTotTap >= thresholds[numTapTiersEarned])
        {
            EarnAchievement(AchievementFamilies.ids[AchievementFamilies.TAP][numTapTiersEarned]);
            numTapTiersEarned++;
        }
    }

    public static void OnPrestige(int numPrestiges) => EarnReached(AchievementFamilies.PRESTIGE, numPrestiges);

    public static void OnChallengeWin(int numChallengesWon) => EarnReached(AchievementFamilies.TIME_CHALLENGE, numChallengesWon);

    public static void OnHeroEvolve(List<HeroDataBase> allHeroes)
    {
        for (int tier = 1; tier <= HeroDataBase.EVOLVE_LEVEL_MAX; tier++)
        {
            if (CountHeroesEvolvedTo(tier, allHeroes) > 0)
                EarnAchievement(AchievementFamilies.ids[AchievementFamilies.EVOLVE][tier - 1]);
        }
        for (int tier = 1; tier <= HeroDataBase.EVOLVE_LEVEL_MAX; tier++)
        {
            if (CountHeroesEvolvedTo(tier, allHeroes) >= NUM_EVOLVED_HEROES)
                EarnAchievement(AchievementFamilies.ids[AchievementFamilies.EVOLVE_ALL][tier - 1]);
        }
    }

    public static void OnArtifactCraft(double totalQuality, int numArtifacts)
    {
        EarnReached(AchievementFamilies.CRAFT_ARTIFACT, numArtifacts);
        OnArtifactsQualityChange(totalQuality);
    }

    /// <summary>Reports from the highest tier down, unlike the others.</summary>
    public static void OnArtifactsQualityChange(double totalQuality)
    {
        int[] thresholds = AchievementFamilies.thresholds[AchievementFamilies.ARTIFACT_QUALITY];
        for (int tier = thresholds.Length - 1; tier >= 0; tier--)
        {
            if (totalQuality >= thresholds[tier])
                EarnAchievement(AchievementFamilies.ids[AchievementFamilies.ARTIFACT_QUALITY][tier]);
        }
    }

    public static void OnRuneBought(int runeCount) => EarnReached(AchievementFamilies.COLLECT_RUNES, runeCount);

    public static void CheckDailtyQuestAchievement(int count) => EarnReached(AchievementFamilies.COMPLETE_SIDEQUEST, count);

    public static void EarnAchievement(string achievementId)
    {
        if (GetAchievement(achievementId, out int index) || index < 0)
            return;
        achievements[index][achievementId] = true;
        StoreManager.ReportAchievement(achievementId);
    }

    public static bool GetAchievement(string id) => GetAchievement(id, out _);

    public static bool GetAchievement(string id, out int index)
    {
        for (index = 0; index < achievements.Count; index++)
        {
            if (achievements[index].TryGetValue(id, out bool isEarned))
                return isEarned;
        }
        index = -1;
        return false;
    }

    public static Dictionary<string, bool> GetAchievementsDict()
    {
        var all = new Dictionary<string, bool>();
        foreach (Dictionary<string, bool> family in achievements)
        {
            foreach ((string id, bool isEarned) in family)
                all.Add(id, isEarned);
        }
        return all;
    }

    /// <summary>Makes up for what was earned while the player was signed out.</summary>
    public static void CheckAchievements() => StoreManager.CheckAchievements(GetAchievementsDict());

    /// <summary>Progress of one tier, not limited to 1; -1 for an unknown id.</summary>
    public static float GetAchievementProgress(string id, Simulator sim)
    {
        GetAchievement(id, out int family);
        if (family < 0)
            return -1f;
        int tier = Array.IndexOf(AchievementFamilies.ids[family], id);
        return family switch
        {
            AchievementFamilies.EVOLVE => GetHeroEvolveLevelProgress(sim, tier + 1),
            AchievementFamilies.EVOLVE_ALL => GetElevenHeroEvolveLevelProgress(sim, tier + 1),
            _ => (float)(GetMeasure(family, sim) / AchievementFamilies.thresholds[family][tier]),
        };
    }

    public static int GetNumChallengesWon(Simulator sim) => sim.GetNumTimeChallengesComplete();

    public static float GetHeroEvolveLevelProgress(Simulator sim, int goalLevel) =>
        CountHeroesEvolvedTo(goalLevel, sim.allHeroes) > 0 ? 1f : 0f;

    public static float GetElevenHeroEvolveLevelProgress(Simulator sim, int goalLevel) =>
        Math.Min(1f, (float)CountHeroesEvolvedTo(goalLevel, sim.allHeroes) / NUM_EVOLVED_HEROES);

    private static double GetMeasure(int family, Simulator sim) => family switch
    {
        AchievementFamilies.TAP => numTotTap,
        AchievementFamilies.PRESTIGE => sim.numPrestiges,
        AchievementFamilies.TIME_CHALLENGE => GetNumChallengesWon(sim),
        AchievementFamilies.CRAFT_ARTIFACT => sim.artifacts.Count,
        AchievementFamilies.ARTIFACT_QUALITY => sim.GetArtifactTotalQuality(),
        AchievementFamilies.COLLECT_RUNES => sim.boughtRunes.Count,
        AchievementFamilies.COMPLETE_SIDEQUEST => numTotalDailyCompleted,
        _ => throw new NotImplementedException(),
    };

    private static void EarnReached(int family, int measure)
    {
        int[] thresholds = AchievementFamilies.thresholds[family];
        for (int tier = 0; tier < thresholds.Length; tier++)
        {
            if (measure >= thresholds[tier])
                EarnAchievement(AchievementFamilies.ids[family][tier]);
        }
    }

    private static int CountHeroesEvolvedTo(int evolveLevel, List<HeroDataBase> allHeroes)
    {
        int count = 0;
        foreach (HeroDataBase hero in allHeroes)
        {
            if (hero.evolveLevel >= evolveLevel)
                count++;
        }
        return count;
    }
}
