namespace Services;

/// <summary>Rewarded videos by placement tag. After <see cref="Show"/> exactly one of closed and failed follows.</summary>
public interface IRewardedVideo
{
    event Action? ConfigLoaded;
    event Action<VideoReward?>? RewardVideoValidated;
    event Action<VideoEvent>? AdAvailable;
    event Action<VideoEvent>? AdNotAvailable;
    event Action<VideoEvent>? AdClicked;
    event Action<VideoEvent>? AdClosed;
    event Action<VideoEvent>? AdDidDisplay;
    event Action<VideoEvent>? AdError;
    event Action<VideoEvent>? AdWillDisplay;

    void Init(bool debugMode);

    bool IsReady(string tag);

    void Load(string tag);

    void Show(string tag);
}
