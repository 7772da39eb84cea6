using System.Globalization;
using System.Runtime.InteropServices;

namespace Engine.Host;

/// <summary>Facts about the machine and what it does for a program besides drawing and sound.</summary>
public static class Device
{
    public static string OperatingSystem => RuntimeInformation.OSDescription;

    /// <summary>"Linux", "Windows" or "macOS".</summary>
    public static string Platform =>
        System.OperatingSystem.IsWindows() ? "Windows" : System.OperatingSystem.IsMacOS() ? "macOS" : "Linux";

    public static string Model => RuntimeInformation.ProcessArchitecture + " desktop";

    /// <summary>Two-letter code of the language that the user chose for the system, such as "en".</summary>
    public static string Language => CultureInfo.CurrentUICulture.TwoLetterISOLanguageName;

    public static string TimeZone => TimeZoneInfo.Local.Id;

    /// <summary>Opens the link in the program that the user has for it. False when there is none.</summary>
    public static bool OpenLink(Uri link) => Desktop.OpenLink(link.AbsoluteUri);

    /// <summary>Puts a text on the clipboard.</summary>
    public static void Copy(string text) => Desktop.SetClipboard(text);
}
