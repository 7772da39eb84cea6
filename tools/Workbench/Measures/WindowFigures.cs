using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Workbench.Measures;

/// <summary>Starts the real game in a virtual display: how soon it can be played, and the memory that it takes.</summary>
internal static partial class WindowFigures
{
    private const int PLAY_TIME = 15_000;

    /// <summary>What players start, built for the same .NET: the copy beside the workbench is not all compiled ahead.</summary>
    private static readonly string program = Path.Combine(
        AppContext.BaseDirectory, "../../../../../src/Game/bin/Release", new DirectoryInfo(AppContext.BaseDirectory).Name, "Varnholt.dll");

    public static void Print()
    {
        string home = Directory.CreateTempSubdirectory("bench-window").FullName;
        using Process? display = OpenDisplay(out string name);
        if (display == null)
        {
            Console.Error.WriteLine("start and memory need Xvfb.");
            return;
        }

        try
        {
            // As for a player who comes back after years; the first run fills the system's file cache.
            HomeVerb.Fill(home);
            Play(home, name);
            (double start, double memory) = Play(home, name);
            Bench.Print("start", start, "ms");
            Bench.Print("memory", memory, "MB");
        }
        finally
        {
            display.Kill();
            Directory.Delete(home, recursive: true);
        }
    }

    private static (double Start, double Memory) Play(string home, string display)
    {
        var command = new ProcessStartInfo("dotnet", [program]) { RedirectStandardError = true };
        command.Environment["VARNHOLT_HOME"] = home;
        command.Environment["DISPLAY"] = display;
        using Process game = Process.Start(command)!;
        double start = double.NaN;
        while (double.IsNaN(start) && game.StandardError.ReadLine() is { } line)
        {
            if (ReadyLine().Match(line) is { Success: true } match)
                start = double.Parse(match.Groups[1].Value) * 1000;
        }

        Task<string> rest = game.StandardError.ReadToEndAsync();
        Thread.Sleep(PLAY_TIME);
        game.Refresh();
        double memory = game.WorkingSet64 / 1e6;
        Process.Start("kill", [game.Id.ToString()]).WaitForExit();
        rest.Wait();
        return (start, memory);
    }

    private static Process? OpenDisplay(out string name)
    {
        name = "";
        try
        {
            Process server = Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-screen", "0", "1280x1024x24"]) { RedirectStandardOutput = true, RedirectStandardError = true })!;
            name = ":" + server.StandardOutput.ReadLine();
            return server;
        }
        catch (System.ComponentModel.Win32Exception)
        {
            return null;
        }
    }

    [GeneratedRegex(@"Ready after ([\d.]+) s")]
    private static partial Regex ReadyLine();
}
