using achievements;

namespace SaveLoad;

public static partial class SaveLoadManager
{
    // Position + 1 is the stored number; 43 was never given out.
    private static readonly string?[] achievementNumbers =
    [
        AchievementId.TAP_1, AchievementId.TAP_2, AchievementId.TAP_3, AchievementId.TAP_4, AchievementId.TAP_5,
        AchievementId.PRESTIGE_1, AchievementId.PRESTIGE_2, AchievementId.PRESTIGE_3, AchievementId.PRESTIGE_4, AchievementId.PRESTIGE_5,
        AchievementId.TIME_CHALLENGE_1, AchievementId.TIME_CHALLENGE_2, AchievementId.TIME_CHALLENGE_3, AchievementId.TIME_CHALLENGE_4, AchievementId.TIME_CHALLENGE_5,
        AchievementId.EVOLVE_1, AchievementId.EVOLVE_2, AchievementId.EVOLVE_3, AchievementId.EVOLVE_4, AchievementId.EVOLVE_5,
        AchievementId.EVOLVE_ALL_1, AchievementId.EVOLVE_ALL_2, AchievementId.EVOLVE_ALL_3, AchievementId.EVOLVE_ALL_4, AchievementId.EVOLVE_ALL_5,
        AchievementId.CRAFT_ARTIFACT_1, AchievementId.CRAFT_ARTIFACT_2, AchievementId.CRAFT_ARTIFACT_3, AchievementId.CRAFT_ARTIFACT_4, AchievementId.CRAFT_ARTIFACT_5,
        AchievementId.ARTIFACT_QUALITY_1, AchievementId.ARTIFACT_QUALITY_2, AchievementId.ARTIFACT_QUALITY_3, AchievementId.ARTIFACT_QUALITY_4, AchievementId.ARTIFACT_QUALITY_5,
        AchievementId.EVOLVE_6, AchievementId.EVOLVE_ALL_6,
        AchievementId.COLLECT_RUNES_1, AchievementId.COLLECT_RUNES_2, AchievementId.COLLECT_RUNES_3, AchievementId.COLLECT_RUNES_4, AchievementId.COLLECT_RUNES_5,
        null,
        AchievementId.COMPLETE_SIDEQUEST_1, AchievementId.COMPLETE_SIDEQUEST_2, AchievementId.COMPLETE_SIDEQUEST_3, AchievementId.COMPLETE_SIDEQUEST_4, AchievementId.COMPLETE_SIDEQUEST_5,
    ];

    public static int ConvertAchievementId(string id)
    {
        int index = id is null ? -1 : Array.IndexOf(achievementNumbers, id);
        return index >= 0 ? index + 1 : throw new NotImplementedException();
    }

    public static string ConvertAchievementId(int number) =>
        number >= 1 && number <= achievementNumbers.Length && achievementNumbers[number - 1] is { } id
            ? id
            : throw new NotImplementedException();
}
