using Engine.Drawing;

namespace Ui;

// How achievements look and what they are called, by their ids on the platform.
public partial class UiManager
{
    /// <summary>Keys of the texts; a description may ask for a number or for the key of a rarity.</summary>
    public static Dictionary<string, string> achievementTitle = [], achievementDesc = [], achievementDescParam = [];

    private static readonly string?[] evolveLevels =
        ["UI_LEVEL_COMMON", "UI_LEVEL_UNCOMMON", "UI_LEVEL_RARE", "UI_LEVEL_EPIC", "UI_LEVEL_LEGENDARY", "UI_LEVEL_MYTHICAL"];

    private void InitAchievementTables(UiData d)
    {
        spritesAchievements = [];
        achievementTitle = [];
        achievementDesc = [];
        achievementDescParam = [];
        Add(AchievementFamilies.TAP, "TAP", d.spriteAchievementTap, false, "2K", "50K", "200K", "500K", "1M");
        Add(AchievementFamilies.PRESTIGE, "PRESTIGE", d.spriteAchievementPrestige, true, null, "5", "25", "50", "100");
        Add(AchievementFamilies.TIME_CHALLENGE, "TIME_CHALLENGE", d.spriteAchievementTimeChallenge, true, null, "5", "10", "15", "20");
        Add(AchievementFamilies.EVOLVE, "EVOLVE", d.spriteAchievementEvolve, false, evolveLevels);
        Add(AchievementFamilies.EVOLVE_ALL, "EVOLVE_ALL", d.spriteAchievementEvolveAll, false, evolveLevels);
        Add(AchievementFamilies.CRAFT_ARTIFACT, "CRAFT_ARTIFACT", d.spriteAchievementCraftArtifact, true, null, "5", "10", "20", "30");
        Add(AchievementFamilies.ARTIFACT_QUALITY, "ARTIFACT_QUALITY", d.spriteAchievementArtifactQuality, false, "1000", "5000", "20000", "50000", "100000");
        Add(AchievementFamilies.COLLECT_RUNES, "COLLECT_RUNES", d.spriteAchievementCollectRune, true, "1", "5", "9", "15", "30");
        Add(AchievementFamilies.COMPLETE_SIDEQUEST, "COMPLETE_SIDE_QUEST", d.spriteAchievementCompleteSideQuest, true, "1", "5", "10", "25", "40");
        spritesQuesfOfUpdate = new() { [QuestOfUpdateIds.Anniversary01] = d.spriteAnniversaryAchievement };
    }

    private void Add(int family, string name, Picture icon, bool firstSpeaksOfOne, params string?[] goals)
    {
        for (int i = 0; i < goals.Length; i++)
        {
            string id = AchievementFamilies.ids[family][i];
            spritesAchievements[id] = icon;
            achievementTitle[id] = $"ACHIEVEMENT_TITLE_{name}_{i + 1}";
            achievementDesc[id] = $"ACHIEVEMENT_DESC_{name}_{(firstSpeaksOfOne && i > 0 ? 2 : 1)}";
            if (goals[i] is { } goal)
                achievementDescParam[id] = goal;
        }
    }
}
