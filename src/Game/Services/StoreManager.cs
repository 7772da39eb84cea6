using System.Collections;
using Engine.Host;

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

    /// <summary>The answer of a platform that will never sign this player in.</summary>
    private const string REFUSED = "Authentication failed";

    public static AuthState authState;
    public static bool isFetchingAchievements;
    public static Dictionary<string, bool>? localAchievements;

    public static bool IsAuthed() => authState == AuthState.COMPLETED_SUCCESS;

    /// <summary>Calls back exactly once, when the sign-in has ended, well or not.</summary>
    public static void Authenticate(bool forceAuthenticate, Action callback)
    {
        if (authState == AuthState.WAIT_SERVER_RESP)
        {
            FrameTasks.Run(WaitForAnswer(callback));
            return;
        }
        if (authState != AuthState.INIT && !forceAuthenticate)
        {
            callback();
            return;
        }
        authState = AuthState.WAIT_SERVER_RESP;
        try
        {
            Outside.GameService.Authenticate(OnAnswer);
        }
        catch (Exception e)
        {
            OnAnswer(false, e.Message);
        }

        void OnAnswer(bool isSuccess, string error)
        {
            authState = isSuccess ? AuthState.COMPLETED_SUCCESS : AuthState.COMPLETED_FAIL;
            if (!isSuccess && error == REFUSED)
                Main.dontTryAuth = true;
            callback();
        }
    }

    public static void OnAuthFailed() => authState = AuthState.COMPLETED_FAIL;

    public static void LogOut() => authState = AuthState.COMPLETED_FAIL;

    public static void ReportAchievement(string achievementId)
    {
        if (IsAuthed())
            Outside.GameService.ReportProgress(achievementId, 100, _ => { });
        else
            Log.Message("You no auth, get out with your Achievements!");
    }

    /// <summary>Reports again what was earned here and is not complete on the platform.</summary>
    public static void CheckAchievements(Dictionary<string, bool> localAchievements)
    {
        if (isFetchingAchievements)
            return;
        isFetchingAchievements = true;
        FrameTasks.Run(CheckSoon(localAchievements));
    }

    public static void ReportMaxStage(int stagePrestiged)
    {
        if (IsAuthed())
            Outside.GameService.ReportScore(stagePrestiged, LeaderboardId.MAX_STAGE, _ => { });
        else
            Log.Message("You no auth, get out with your Max Stage!");
    }

    private static IEnumerator WaitForAnswer(Action callback)
    {
        while (authState == AuthState.WAIT_SERVER_RESP)
            yield return null;
        callback();
    }

    private static IEnumerator CheckSoon(Dictionary<string, bool> achievements)
    {
        yield return Wait.Seconds(0.5f);
        if (!IsAuthed())
        {
            isFetchingAchievements = false;
            Log.Message("You no auth, get out with your Achievements!");
            yield break;
        }
        localAchievements = achievements;
        Outside.GameService.LoadAchievements(OnAchievementsLoaded);
    }

    private static void OnAchievementsLoaded(IReadOnlyList<PlatformAchievement>? platformAchievements)
    {
        isFetchingAchievements = false;
        if (platformAchievements is null)
        {
            Log.Warning("Achivements on load: Store achivements are null skipping report");
            return;
        }
        if (localAchievements is null)
        {
            Log.Warning("Achivements on load: Local achivements are null skipping report");
            return;
        }
        foreach (PlatformAchievement achievement in platformAchievements)
        {
            if (localAchievements.GetValueOrDefault(achievement.id) && (achievement.percentCompleted < 100 || achievement.completed))
                Outside.GameService.ReportProgress(achievement.id, 100, _ => { });
        }
    }
}
