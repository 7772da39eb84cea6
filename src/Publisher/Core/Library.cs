using System.Reflection;
using System.Security.Cryptography;
using Engine.Storage;

namespace com.Qyx.Wexa;

/// <summary>Where the library lives and what it may know of the product that carries it.</summary>
public static class Library
{
    private const string KEY = "publisher.key";
    private const string DEVICE = "DeviceIdentifier";
    private const int KEY_LENGTH = 32;
    private const string KEY_LETTERS = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

    private static readonly string[] askedServices = ["ads", "app-lookup", "config", "geolocation", "house-ads", "social", "world-clock"];

    /// <summary>The library's behaviours hang below it, whatever happens to the rest of the scene.</summary>
    public static Node Root { get; private set; } = new Stage().Root;

    public static Settings Settings { get; private set; } = new();

    public static Preferences Preferences { get; private set; } = new();

    /// <summary>Where its files are kept.</summary>
    public static string DataFolder { get; private set; } = Path.Combine(Path.GetTempPath(), "publisher");

    public static string ProductName { get; set; } = "Varnholt";
    public static string CompanyName { get; set; } = "";
    public static string PackageId { get; set; } = "";
    public static string Version { get; set; } = Assembly.GetEntryAssembly()?.GetName().Version?.ToString() ?? "";

    /// <summary>Hands an address to the system.</summary>
    public static Func<Uri, bool> OpenLink { get; set; } = Device.OpenLink;

    public static void Open(Node root, Settings settings, Preferences preferences, string dataFolder) =>
        (Root, Settings, Preferences, DataFolder) = (root, settings, preferences, dataFolder);

    /// <summary>32 letters from the settings, made up at first use.</summary>
    public static string Key
    {
        get
        {
            string key = Settings.Get(KEY, "");
            if (key.Length > 0)
                return key;
            key = RandomNumberGenerator.GetString(KEY_LETTERS, KEY_LENGTH);
            Settings.Set(KEY, key);
            Settings.Save();
            return key;
        }
    }

    /// <summary>Made up at first use. It must not reach a log.</summary>
    public static string DeviceIdentifier
    {
        get
        {
            string identifier = SecretPreferences.GetString(DEVICE);
            if (identifier.Length == 0)
                SecretPreferences.SetString(DEVICE, identifier = Guid.NewGuid().ToString("N"));
            return identifier;
        }
    }

    /// <summary>The address of one of the publisher's services; empty until somebody sets it.</summary>
    public static string Address(string service) => Settings.Get("publisher." + service, "");

    /// <summary>All addresses that the settings tell the library to ask.</summary>
    public static Uri[] FindOwnAddresses() => [.. askedServices.Select(service => Web.FindLink(Address(service))).OfType<Uri>()];
}
