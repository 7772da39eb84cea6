namespace Services;

/// <summary>The platform's game service: account, achievements and leaderboard. Answers come in a later frame.</summary>
public interface IGameService
{
    /// <summary>Signs the local player in: whether it worked, and the error's text.</summary>
    void Authenticate(Action<bool, string> onAnswer);

    /// <summary>A one-time login code for the backend, or an empty text.</summary>
    void GetServerAuthCode(Action<string> onAnswer);

    void ReportProgress(string achievementId, double percent, Action<bool> onAnswer);

    void ReportScore(long score, string leaderboardId, Action<bool> onAnswer);

    /// <summary>Answers null when the list cannot be had.</summary>
    void LoadAchievements(Action<IReadOnlyList<PlatformAchievement>?> onAnswer);

    void ShowAchievements();

    void ShowLeaderboard();
}
