using Engine.Host;

namespace Tests;

/// <summary>A server in memory, as unreliable as a test wants it.</summary>
internal sealed class FakeBackend : IBackend
{
    public readonly Dictionary<string, string> data = [];
    public readonly List<string> requests = [];

    /// <summary>How many of the next requests, logins aside, get an error.</summary>
    public int numFailures;

    public DateTime time = new(2026, 5, 1);

    /// <summary>Lets frames pass until everything is answered.</summary>
    public static void PassFrames()
    {
        for (int i = 0; i < 20; i++)
        {
            Clock.Advance(0.02f);
            FrameTasks.Resume();
        }
    }

    public void LoginWithCustomId(string titleId, string customId, bool createAccount, Action<BackendLogin> onSuccess, Action<BackendError> onError)
    {
        requests.Add("login");
        FrameTasks.Post(() => onSuccess(new BackendLogin("player", false)));
    }

    public void LoginWithPlatformCode(string titleId, string authCode, bool createAccount, Action<BackendLogin> onSuccess, Action<BackendError> onError) =>
        LoginWithCustomId(titleId, authCode, createAccount, onSuccess, onError);

    public void GetUserData(IReadOnlyList<string> keys, Action<Dictionary<string, string>> onSuccess, Action<BackendError> onError) =>
        Answer("read", () => onSuccess(data.Where(entry => keys.Contains(entry.Key)).ToDictionary()), onError);

    public void UpdateUserData(Dictionary<string, string> data, Action onSuccess, Action<BackendError> onError) =>
        Answer("write", () =>
        {
            foreach ((string key, string value) in data)
                this.data[key] = value;
            onSuccess();
        }, onError);

    public void GetTitleData(IReadOnlyList<string> keys, Action<Dictionary<string, string>> onSuccess, Action<BackendError> onError) =>
        Answer("title", () => onSuccess([]), onError);

    public void UpdatePlayerStatistics(Dictionary<string, int> statistics, Action onSuccess, Action<BackendError> onError) =>
        Answer("statistics", onSuccess, onError);

    public void WritePlayerEvent(string eventName, Dictionary<string, object> body, Action onSuccess, Action<BackendError> onError) =>
        Answer("event", onSuccess, onError);

    public void GetServerTime(Action<DateTime> onSuccess, Action<BackendError> onError) =>
        Answer("time", () => onSuccess(time), onError);

    private void Answer(string request, Action onSuccess, Action<BackendError> onError)
    {
        requests.Add(request);
        bool fails = numFailures > 0;
        if (fails)
            numFailures--;
        FrameTasks.Post(fails ? () => onError(new BackendError(0, "The server is down.")) : onSuccess);
    }
}
