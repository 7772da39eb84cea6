namespace SaveLoad;

/// <summary>
/// The game's client of its backend: login, the cloud copy of the save, remote configuration, statistics, events and
/// the trusted time. Nothing here raises an error to its caller; answers come as callbacks between frames.
/// </summary>
public static partial class PlayfabManager
{
    public enum LoginState
    {
        START = 0,
        WAIT_SERVER_RESP = 1,
        COMPLETED_FAIL = 2,
        COMPLETED_SUCCESS_CUSTOM = 3,
        COMPLETED_SUCCESS_VIA_STORE = 4,
    }

    public static bool dontSendPlayfabEvents;
    public static LoginState loginState;
    public static string? playerId;
    public static TitleData titleData = new();
    public static bool haveReceivedAnySaveData;
    public static bool haveReceivedSaveDataFromFutureVersion;

    /// <summary>The backend accepts no version as old as this one.</summary>
    public static bool forceUpdate;
    public static bool optionalUpdate;

    /// <summary>Asks the frame loop for one look at the cloud data.</summary>
    public static bool checkForPlayfabData;

    /// <summary>Added to the damage factor of an enemy hit by a hero.</summary>
    public static double extraDamageTakenFromHeroes = 2.0;

    /// <summary>Every player id that this game was used with, oldest first.</summary>
    public static List<string>? allPlayfabIds;

    public static bool isFetchingTime;
    public static List<Action<bool, DateTime>> timeRequests = [];

    public const string TITLE_DATA_ID = "config_v2";
    public const string TITLE_DATA_EDFH = "eDamageTakenFromHeroes";
    public const string TITLE_DATA_LOCAL_SAVE_ID = "titleDataString";
    public const string TITLE_DATA_TEMP_SAVE_ID = "titleTempString";
    public const string SAVE_DATA_ID = "save";
    public const string REWARD_DATA_ID = "reward";
    public const string SAVE_DATA_OLD_ID = "old_save";

    public static bool HaveLoggedIn() =>
        loginState is LoginState.COMPLETED_SUCCESS_CUSTOM or LoginState.COMPLETED_SUCCESS_VIA_STORE;

    public static bool IsWaitingForLoginServerResponse() => loginState == LoginState.WAIT_SERVER_RESP;
}
