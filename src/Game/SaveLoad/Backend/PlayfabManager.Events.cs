namespace SaveLoad;

public static partial class PlayfabManager
{
    public static void SendPlayerEvent(string eventName, Dictionary<string, object?> body, Simulator sim, bool fillCommonEventData) => throw new NotImplementedException();
}
