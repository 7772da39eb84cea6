namespace Services;

/// <summary>The way to a network of rewarded videos. It reports back to the <see cref="RewardedAdManager"/>.</summary>
public interface IAdBridge
{
    void Init();

    bool IsAdReady();

    void LoadAd();

    void ShowAd();

    void Update();

    void EnableCallbacks();

    void DisableCallbacks();
}
