namespace Services;

/// <summary>
/// The game's backend. Every call answers exactly once, on the main thread, in a later frame: with a result or
/// with an error. A key that nobody wrote is missing from an answer.
/// </summary>
public interface IBackend
{
    /// <summary>Some request has no answer yet.</summary>
    bool IsBusy => false;

    void LoginWithCustomId(string titleId, string customId, bool createAccount, Action<BackendLogin> onSuccess, Action<BackendError> onError);

    /// <summary>Logs in with a one-time code of the platform's game service.</summary>
    void LoginWithPlatformCode(string titleId, string authCode, bool createAccount, Action<BackendLogin> onSuccess, Action<BackendError> onError);

    void GetUserData(IReadOnlyList<string> keys, Action<Dictionary<string, string>> onSuccess, Action<BackendError> onError);

    void UpdateUserData(Dictionary<string, string> data, Action onSuccess, Action<BackendError> onError);

    void GetTitleData(IReadOnlyList<string> keys, Action<Dictionary<string, string>> onSuccess, Action<BackendError> onError);

    void UpdatePlayerStatistics(Dictionary<string, int> statistics, Action onSuccess, Action<BackendError> onError);

    void WritePlayerEvent(string eventName, Dictionary<string, object> body, Action onSuccess, Action<BackendError> onError);

    /// <summary>Answers in UTC.</summary>
    void GetServerTime(Action<DateTime> onSuccess, Action<BackendError> onError);
}
