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

    public static IStore Store { get; set; } = new PracticeStore(isOpen: false);

    public static INotifications Notifications { get; set; }

    public static IAttribution Attribution { get; set; }

    public static ILinks Links { get; set; }

    /// <summary>Where the backend keeps the player's game.</summary>
    public static string CloudFolder { get; private set; } = "";

    /// <summary>Somebody chose that folder, as a rule to play on several machines.</summary>
    public static bool IsCloudShared { get; private set; }

    /// <summary>Fills everything with the local stand-ins, which keep their files below the program's folder.</summary>
    public static void OpenLocal(string home, string title, Settings settings, Preferences preferences)
    {
        Settings = settings;
        Preferences = preferences;
        string standard = Path.Combine(home, "cloud");
        string cloud = CloudFolder = settings.GetFolder("backend.folder", standard);
        IsCloudShared = cloud != standard;
        Backend = new LocalBackend(cloud);
        GameService = new LocalGameService(cloud);
        Notifications = new LocalNotifications(title);
        Attribution = new LocalAttribution(Path.Combine(home, "attribution.log"));
        Links = new SystemLinks();
        Video = new HouseVideo();
        Store = new PracticeStore(settings.Get("store.practice", false));
    }
}
