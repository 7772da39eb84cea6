namespace SaveLoad;

/// <summary>
/// Finds what a readable save has lost: whatever version wrote it, its tables know equally many worlds, heroes and rings.
/// Tables that older versions did not write are not asked.
/// </summary>
internal static class SaveTables
{
    public static IEnumerable<string> FindLost(SaveData data)
    {
        int[] worlds =
        [
            data.worldsChallengeStates.Count, data.worldsGold.Count, data.worldsMaxStageReached.Count, data.worldsMaxHeroLevelReached.Count,
            data.worldsNumBoughtWorldUpgrades.Count, data.worldsBoughtHeroes.Count, data.worldsNumMerchantItemsUsed.Count, data.worldMerchantUseStates.Count,
        ];
        int[] heroes =
        [
            data.worldsBoughtHeroes.Values.Sum(ids => ids.Count), data.heroLevels.Count, data.heroXps.Count, data.heroNumUnspentSkillPoints.Count,
            data.heroSkillTreesProgressGained.Count, data.heroHealthRatios.Count, data.heroTillReviveTimes.Count, data.heroSkillCooldowns.Count,
        ];
        int[] rings = [data.worldsBoughtTotems.Count, data.totemLevels.Count, data.totemXps.Count];
        int[] neverEmpty =
        [
            worlds[0], data.worldsTotWave.Count, data.merchantItemLevels.Count, data.heroEvolveLevels.Count,
            data.unlockedWorldIds.Count, data.unlockedHeroIds.Count, data.unlockedTotemIds.Count,
        ];
        if (worlds.Distinct().Count() > 1)
            yield return "something of a world";
        if (heroes.Distinct().Count() > 1)
            yield return "something of a hero";
        if (rings.Distinct().Count() > 1)
            yield return "something of a ring";
        if (neverEmpty.Contains(0))
            yield return "a whole table";
    }
}
