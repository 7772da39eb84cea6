namespace achievements;

/// <summary>How much each tier of an achievement asks for.</summary>
public static class AchievementProgress
{
    public static int TAP_1 = 2000;
    public static int TAP_2 = 50000;
    public static int TAP_3 = 200000;
    public static int TAP_4 = 500000;
    public static int TAP_5 = 1000000;

    public static int PRESTIGE_1 = 1;
    public static int PRESTIGE_2 = 5;
    public static int PRESTIGE_3 = 25;
    public static int PRESTIGE_4 = 50;
    public static int PRESTIGE_5 = 100;

    public static int TIME_CHALLENGE_1 = 1;
    public static int TIME_CHALLENGE_2 = 5;
    public static int TIME_CHALLENGE_3 = 10;
    public static int TIME_CHALLENGE_4 = 15;
    public static int TIME_CHALLENGE_5 = 20;

    public static int CRAFT_ARTIFACT_1 = 1;
    public static int CRAFT_ARTIFACT_2 = 5;
    public static int CRAFT_ARTIFACT_3 = 10;
    public static int CRAFT_ARTIFACT_4 = 20;
    public static int CRAFT_ARTIFACT_5 = 30;

    public static int ARTIFACT_QUALITY_1 = 1000;
    public static int ARTIFACT_QUALITY_2 = 5000;
    public static int ARTIFACT_QUALITY_3 = 20000;
    public static int ARTIFACT_QUALITY_4 = 50000;
    public static int ARTIFACT_QUALITY_5 = 100000;

    public static int COLLECT_RUNES_1 = 1;
    public static int COLLECT_RUNES_2 = 5;
    public static int COLLECT_RUNES_3 = 9;
    public static int COLLECT_RUNES_4 = 15;
    public static int COLLECT_RUNES_5 = 30;

    public static int COMPLETE_SIDEQUEST_1 = 1;
    public static int COMPLETE_SIDEQUEST_2 = 5;
    public static int COMPLETE_SIDEQUEST_3 = 10;
    public static int COMPLETE_SIDEQUEST_4 = 25;
    public static int COMPLETE_SIDEQUEST_5 = 40;
}
