/*
 * Groups the achievement ids and the progress they ask for into two tables that share their
 * indices. The first index is a family constant, the second the tier counted from zero, so
 * ids[CRAFT_ARTIFACT][2] is CRAFT_ARTIFACT_3 and thresholds[CRAFT_ARTIFACT][2] is the progress for
 * it. The two evolution families have ids but no thresholds, so code that walks both tables must
 * not take its bounds from ids alone.
 */
using achievements;

namespace Static;

/// <summary>The achievements by family and tier. The order is that of the achievements screen.</summary>
internal static class AchievementFamilies
{
    /// <summary>
    /// The family constants are row numbers in ids and thresholds. They must run from 0 without
    /// gaps and in the order of the rows; moving a row without its constant would pair a family
    /// with another's ids.
    /// </summary>
    public const int TAP = 0;
    public const int PRESTIGE = 1;
    public const int TIME_CHALLENGE = 2;
    /// <summary>
    /// EVOLVE and EVOLVE_ALL have six ids each but an empty row in thresholds. The empty rows must
    /// stay, as they keep CRAFT_ARTIFACT and the families after it at their indices.
    /// </summary>
    public const int EVOLVE = 3;
    public const int EVOLVE_ALL = 4;
    public const int CRAFT_ARTIFACT = 5;
    public const int ARTIFACT_QUALITY = 6;
    public const int COLLECT_RUNES = 7;
    public const int COMPLETE_SIDEQUEST = 8;

    /// <summary>
    /// Rows differ in length, so loops should use the length of the row at hand. A new tier goes at
    /// the end of its row, and outside the evolution families it needs a threshold at the same
    /// index. The readonly keyword guards only the outer reference; the entries can still be
    /// overwritten.
    /// </summary>
    public static readonly string[][] ids =
    [
        [AchievementId.TAP_1, AchievementId.TAP_2, AchievementId.TAP_3, AchievementId.TAP_4, AchievementId.TAP_5],
        [AchievementId.PRESTIGE_1, AchievementId.PRESTIGE_2, AchievementId.PRESTIGE_3, AchievementId.PRESTIGE_4, AchievementId.PRESTIGE_5],
        [AchievementId.TIME_CHALLENGE_1, AchievementId.TIME_CHALLENGE_2, AchievementId.TIME_CHALLENGE_3, AchievementId.TIME_CHALLENGE_4, AchievementId.TIME_CHALLENGE_5],
        [AchievementId.EVOLVE_1, AchievementId.EVOLVE_2, AchievementId.EVOLVE_3, AchievementId.EVOLVE_4, AchievementId.EVOLVE_5, AchievementId.EVOLVE_6],
        [AchievementId.EVOLVE_ALL_1, AchievementId.EVOLVE_ALL_2, AchievementId.EVOLVE_ALL_3, AchievementId.EVOLVE_ALL_4, AchievementId.EVOLVE_ALL_5, AchievementId.EVOLVE_ALL_6],
        [AchievementId.CRAFT_ARTIFACT_1, AchievementId.CRAFT_ARTIFACT_2, AchievementId.CRAFT_ARTIFACT_3, AchievementId.CRAFT_ARTIFACT_4, AchievementId.CRAFT_ARTIFACT_5],
        [AchievementId.ARTIFACT_QUALITY_1, AchievementId.ARTIFACT_QUALITY_2, AchievementId.ARTIFACT_QUALITY_3, AchievementId.ARTIFACT_QUALITY_4, AchievementId.ARTIFACT_QUALITY_5],
        [AchievementId.COLLECT_RUNES_1, AchievementId.COLLECT_RUNES_2, AchievementId.COLLECT_RUNES_3, AchievementId.COLLECT_RUNES_4, AchievementId.COLLECT_RUNES_5],
        [AchievementId.COMPLETE_SIDEQUEST_1, AchievementId.COMPLETE_SIDEQUEST_2, AchievementId.COMPLETE_SIDEQUEST_3, AchievementId.COMPLETE_SIDEQUEST_4, AchievementId.COMPLETE_SIDEQUEST_5],
    ];

    /// <summary>By family; empty for the two that count evolutions.</summary>
    public static readonly int[][] thresholds =
    [
        [AchievementProgress.TAP_1, AchievementProgress.TAP_2, AchievementProgress.TAP_3, AchievementProgress.TAP_4, AchievementProgress.TAP_5],
        [AchievementProgress.PRESTIGE_1, AchievementProgress.PRESTIGE_2, AchievementProgress.PRESTIGE_3, AchievementProgress.PRESTIGE_4, AchievementProgress.PRESTIGE_5],
        [AchievementProgress.TIME_CHALLENGE_1, AchievementProgress.TIME_CHALLENGE_2, AchievementProgress.TIME_CHALLENGE_3, AchievementProgress.TIME_CHALLENGE_4, AchievementProgress.TIME_CHALLENGE_5],
        [],
        [],
        [AchievementProgress.CRAFT_ARTIFACT_1, AchievementProgress.CRAFT_ARTIFACT_2, AchievementProgress.CRAFT_ARTIFACT_3, AchievementProgress.CRAFT_ARTIFACT_4, AchievementProgress.CRAFT_ARTIFACT_5],
        [AchievementProgress.ARTIFACT_QUALITY_1, AchievementProgress.ARTIFACT_QUALITY_2, AchievementProgress.ARTIFACT_QUALITY_3, AchievementProgress.ARTIFACT_QUALITY_4, AchievementProgress.ARTIFACT_QUALITY_5],
        [AchievementProgress.COLLECT_RUNES_1, AchievementProgress.COLLECT_RUNES_2, AchievementProgress.COLLECT_RUNES_3, AchievementProgress.COLLECT_RUNES_4, AchievementProgress.COLLECT_RUNES_5],
        [AchievementProgress.COMPLETE_SIDEQUEST_1, AchievementProgress.COMPLETE_SIDEQUEST_2, AchievementProgress.COMPLETE_SIDEQUEST_3, AchievementProgress.COMPLETE_SIDEQUEST_4, AchievementProgress.COMPLETE_SIDEQUEST_5],
    ];
}
