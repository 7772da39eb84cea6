namespace SaveLoad;

public static partial class PlayfabManager
{
    public static void SendUserStatistics(Dictionary<string, int> statistics) => throw new NotImplementedException();

    public static void GetTime(Action<bool, DateTime> callback) => throw new NotImplementedException();

    public static void PrepareForIap(Action<bool> callback) => throw new NotImplementedException();
}
