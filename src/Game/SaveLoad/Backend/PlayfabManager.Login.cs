namespace SaveLoad;

public static partial class PlayfabManager
{
    /// <summary>Calls back once the attempt has ended, well or not.</summary>
    public static void Login(Action callback, bool showPlayfabCustomLoginWarning) => throw new NotImplementedException();
}
