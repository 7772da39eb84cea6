namespace Static;

public static partial class PlayerStats
{
    /// <summary>Earns the tap achievements already due, without counting a tap.</summary>
    public static void CheckTapAchievement() => throw new NotImplementedException();

    public static void OnPrestige(int numPrestiges) => throw new NotImplementedException();

    public static void OnHeroEvolve(List<HeroDataBase> allHeroes) => throw new NotImplementedException();

    public static void OnChallengeWin(int numChallengesWon) => throw new NotImplementedException();

    public static void OnArtifactCraft(double totalQuality, int numArtifacts) => throw new NotImplementedException();

    public static void OnArtifactsQualityChange(double totalQuality) => throw new NotImplementedException();

    public static void OnRuneBought(int runeCount) => throw new NotImplementedException();

    public static void CheckDailtyQuestAchievement(int count) => throw new NotImplementedException();

    public static void EarnAchievement(string achievementId) => throw new NotImplementedException();

    public static bool GetAchievement(string id) => throw new NotImplementedException();

    public static bool GetAchievement(string id, out int index) => throw new NotImplementedException();

    public static Dictionary<string, bool> GetAchievementsDict() => throw new NotImplementedException();

    public static void CheckAchievements() => throw new NotImplementedException();

    public static float GetAchievementProgress(string id, Simulator sim) => throw new NotImplementedException();

    public static int GetNumChallengesWon(Simulator sim) => throw new NotImplementedException();
}
