using Engine.Storage;

namespace Services;

/// <summary>
/// Everything the game reaches outside its own process. The shell fills it at start; runs without a window
/// keep the defaults.
/// </summary>
public static class Outside
{
    public static Preferences Preferences { get; set; } = new();

    public static Settings Settings { get; set; } = new();

    public static IBackend Backend { get; set; }

    public static IGameService GameService { get; set; }

    public static IRewardedVideo Video { get; set; }

    public static IStore Store { get; set; }

    public static INotifications Notifications { get; set; }

    public static IAttribution Attribution { get; set; }

    public static ILinks Links { get; set; }
}
