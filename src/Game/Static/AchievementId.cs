/*
 * Holds the ids under which the achievements are known to the platform, as constants that
 * AchievementFamilies gathers into its ids table by family and tier. The number at the end of a
 * name is the tier counted from 1, so tier 1 stands at index 0 of its row there.
 */
namespace achievements;

/// <summary>The platform's ids of the achievements: settings of the game's entry there. The first 16 characters are the game's own.</summary>
public static class AchievementId
{
    /// <summary>
    /// The compiler cannot check these strings against the platform: a mistyped or doubled id still
    /// builds. As constants they are copied into the assemblies that use them, which must be
    /// rebuilt when a value changes.
    /// </summary>
    public const string TAP_1 = "CvarnholtGame001A1";
    public const string TAP_2 = "CvarnholtGame001A2";
    public const string TAP_3 = "CvarnholtGame001A3";
    public const string TAP_4 = "CvarnholtGame001A4";
    public const string TAP_5 = "CvarnholtGame001A5";

    public const string PRESTIGE_1 = "CvarnholtGame001B1";
    public const string PRESTIGE_2 = "CvarnholtGame001B2";
    public const string PRESTIGE_3 = "CvarnholtGame001B3";
    public const string PRESTIGE_4 = "CvarnholtGame001B4";
    public const string PRESTIGE_5 = "CvarnholtGame001B5";

    public const string TIME_CHALLENGE_1 = "CvarnholtGame001C1";
    public const string TIME_CHALLENGE_2 = "CvarnholtGame001C2";
    public const string TIME_CHALLENGE_3 = "CvarnholtGame001C3";
    public const string TIME_CHALLENGE_4 = "CvarnholtGame001C4";
    public const string TIME_CHALLENGE_5 = "CvarnholtGame001C5";

    /// <summary>
    /// This family and EVOLVE_ALL have six tiers where the others have five. Their rows in
    /// AchievementFamilies.thresholds are empty, so a new tier here needs an id and an entry in
    /// ids, but no threshold.
    /// </summary>
    public const string EVOLVE_1 = "CvarnholtGame001D1";
    public const string EVOLVE_2 = "CvarnholtGame001D2";
    public const string EVOLVE_3 = "CvarnholtGame001D3";
    public const string EVOLVE_4 = "CvarnholtGame001D4";
    public const string EVOLVE_5 = "CvarnholtGame001D5";
    public const string EVOLVE_6 = "CvarnholtGame001D6";

    public const string EVOLVE_ALL_1 = "CvarnholtGame001E1";
    public const string EVOLVE_ALL_2 = "CvarnholtGame001E2";
    public const string EVOLVE_ALL_3 = "CvarnholtGame001E3";
    public const string EVOLVE_ALL_4 = "CvarnholtGame001E4";
    public const string EVOLVE_ALL_5 = "CvarnholtGame001E5";
    public const string EVOLVE_ALL_6 = "CvarnholtGame001E6";

    public const string CRAFT_ARTIFACT_1 = "CvarnholtGame001F1";
    public const string CRAFT_ARTIFACT_2 = "CvarnholtGame001F2";
    public const string CRAFT_ARTIFACT_3 = "CvarnholtGame001F3";
    public const string CRAFT_ARTIFACT_4 = "CvarnholtGame001F4";
    public const string CRAFT_ARTIFACT_5 = "CvarnholtGame001F5";

    public const string ARTIFACT_QUALITY_1 = "CvarnholtGame001G1";
    public const string ARTIFACT_QUALITY_2 = "CvarnholtGame001G2";
    public const string ARTIFACT_QUALITY_3 = "CvarnholtGame001G3";
    public const string ARTIFACT_QUALITY_4 = "CvarnholtGame001G4";
    public const string ARTIFACT_QUALITY_5 = "CvarnholtGame001G5";

    public const string COLLECT_RUNES_1 = "CvarnholtGame001H1";
    public const string COLLECT_RUNES_2 = "CvarnholtGame001H2";
    public const string COLLECT_RUNES_3 = "CvarnholtGame001H3";
    public const string COLLECT_RUNES_4 = "CvarnholtGame001H4";
    public const string COLLECT_RUNES_5 = "CvarnholtGame001H5";

    /// <summary>
    /// The last family, at row 8 of the tables. A new constant has no effect on them until it is
    /// also entered in ids.
    /// </summary>
    public const string COMPLETE_SIDEQUEST_1 = "CvarnholtGame001I1";
    public const string COMPLETE_SIDEQUEST_2 = "CvarnholtGame001I2";
    public const string COMPLETE_SIDEQUEST_3 = "CvarnholtGame001I3";
    public const string COMPLETE_SIDEQUEST_4 = "CvarnholtGame001I4";
    public const string COMPLETE_SIDEQUEST_5 = "CvarnholtGame001I5";
}
