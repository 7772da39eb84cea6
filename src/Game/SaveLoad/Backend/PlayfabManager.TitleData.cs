namespace SaveLoad;

public static partial class PlayfabManager
{
    public static void AskTitleData() => throw new NotImplementedException();

    /// <summary>Takes over the configuration that the last run received. Called once, before the game is loaded.</summary>
    public static void LoadCachedTitleData() => throw new NotImplementedException();

    /// <summary>The chance that a caught dragon offers a video instead of paying at once.</summary>
    public static float GetChanceAd() => throw new NotImplementedException();

    public static CurrencyType GetRewardTypeAd() => throw new NotImplementedException();

    public static CurrencyType GetRewardTypeDirect(GameMode gameMode) => throw new NotImplementedException();
}
