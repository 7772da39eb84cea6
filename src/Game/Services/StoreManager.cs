namespace Services;

/// <summary>The platform's game service: sign-in, achievements and the leaderboard.</summary>
public static partial class StoreManager
{
    public enum AuthState
    {
        INIT = 0,
        WAIT_SERVER_RESP = 1,
        COMPLETED_SUCCESS = 2,
        COMPLETED_FAIL = 3,
    }

    public static AuthState authState;
    public static bool isFetchingAchievements;
    public static Dictionary<string, bool>? localAchievements;

    public static bool IsAuthed() => authState == AuthState.COMPLETED_SUCCESS;

    /// <summary>Calls back exactly once, when the sign-in has ended, well or not.</summary>
    public static void Authenticate(bool forceAuthenticate, Action callback) => throw new NotImplementedException();

    public static void OnAuthFailed() => authState = AuthState.COMPLETED_FAIL;

    public static void LogOut() => authState = AuthState.COMPLETED_FAIL;

    public static void ReportAchievement(string achievementId) => throw new NotImplementedException();

    public static void CheckAchievements(Dictionary<string, bool> localAchievements) => throw new NotImplementedException();

    public static void ReportMaxStage(int stagePrestiged) => throw new NotImplementedException();
}
