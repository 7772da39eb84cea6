using System.Globalization;
using System.Reflection;
using System.Runtime.ExceptionServices;
using System.Runtime.InteropServices;
using Engine.Host;
using Engine.Storage;
using SkiaSharp;

/// <summary>The program's entry point: finds the player's data, opens the window and hands over to the game.</summary>
internal static class Program
{
    private const string TITLE = "Varnholt";

    private static int Main()
    {
        Cheats.stopwatch.Start();

        // Where ICU is missing, .NET would end the game on the spot. Its files are named after the version.
        if (OperatingSystem.IsLinux() && !Enumerable.Range(50, 50).Any(static version => NativeLibrary.TryLoad("libicui18n.so." + version, out _)))
            AppContext.SetSwitch("System.Globalization.Invariant", true);
        ExceptionHandling.SetUnhandledExceptionHandler(OutliveError);

        // Files and screens hold the same numbers on every machine.
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        try
        {
            // Without it Skia does not use all that the processor can do.
            SKGraphics.Init();
            return Run(DataFolder.Find(TITLE, "VARNHOLT_HOME"));
        }
        catch (TypeInitializationException e) when (e.GetBaseException() is DllNotFoundException missing)
        {
            Log.Error(missing);
            return Fail("cannot start: " + (OperatingSystem.IsLinux() ? "this system lacks libfontconfig1, or the game's folder libSkiaSharp.so." : "libSkiaSharp is missing from its folder."));
        }
        catch (FileNotFoundException e) when (e.FileName?.Contains(", Version=") == true)
        {
            // A library, by its full name.
            return Fail($"cannot start: {new AssemblyName(e.FileName).Name}.dll is missing from its folder.");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return Fail("cannot use its folder: " + e.Message);
        }
    }

    private static int Fail(string problem)
    {
        problem = $"{TITLE} {problem}";
        Log.Error(problem);
        Desktop.ShowError(TITLE, problem);
        return Desktop.FAILED_START;
    }

    private static int Run(string home)
    {
        var settings = Settings.Open(Path.Combine(home, "settings.txt"));
        string data = Directory.CreateDirectory(settings.GetFolder("data.folder", home)).FullName;
        using var instance = SingleInstance.TryTake(data, Desktop.BringToFront);
        if (instance == null)
        {
            Log.Message(TITLE + " is running already; its window comes to the front.");
            return 0;
        }

        string log = Path.Combine(data, "log.txt");
        Log.Open(log);
        AppDomain.CurrentDomain.UnhandledException += (_, e) => Log.Error((Exception)e.ExceptionObject);
        using var preferences = Preferences.Open(Path.Combine(data, "preferences"));
        Outside.OpenLocal(data, TITLE, settings, preferences);
        int code = Desktop.Run(new Shell { OnQuit = instance.StopAnswering }, TITLE, settings);
        if (code == Desktop.FAILED_START)
            Desktop.ShowError(TITLE, $"{TITLE} cannot start. Some of its files may be missing; the log says which:\n{log}");
        return code;
    }

    /// <summary>An error on a thread of its own costs what that thread did, not the game. The main thread's errors don't come here.</summary>
    private static bool OutliveError(Exception e)
    {
        Log.Error(e);
        return true;
    }
}
