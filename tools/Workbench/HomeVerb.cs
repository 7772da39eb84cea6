using DevTools;
using Engine.Host;
using Engine.Storage;
using SaveLoad;
using Services;
using Simulation;
using Ui;

namespace Workbench;

/// <summary>Makes a data folder with a game to play in the real window: after years, after some weeks (--middle), or after --minutes N.</summary>
internal static class HomeVerb
{
    public static int Run(string[] args)
    {
        if (args.Length == 0)
            return 2;
        // The game misses its services here, and would complain.
        Log.IsEnabled = false;
        int minutes = Array.IndexOf(args, "--minutes") + 1;
        if (args.Contains("--middle"))
            Fill(args[0], MiddleGame.Create(1));
        else
            Fill(args[0], minutes > 0 && minutes < args.Length ? int.Parse(args[minutes]) : 0);
        Console.WriteLine($"VARNHOLT_HOME={Path.GetFullPath(args[0])} dotnet run -c Release --project src/Game");
        return 0;
    }

    /// <param name="minutes">How long the game was played, or 0 for years.</param>
    public static void Fill(string folder, int minutes = 0) => Fill(folder, minutes > 0 ? MakeYoung(minutes) : MakeOld());

    private static void Fill(string folder, Simulator sim)
    {
        // Whoever played so long has looked at his heroes.
        sim.newHeroIconSelectedHeroIds.UnionWith(sim.unlockedHeroIds);
        using var preferences = Preferences.Open(Path.Combine(folder, "preferences"));
        Outside.Preferences = preferences;
        SaveLoadManager.Save(sim, false, DateTime.MaxValue);
        if (!preferences.Flush())
            throw new IOException("The game could not be written to " + folder);
    }

    private static Simulator MakeOld()
    {
        Simulator sim = LongGame.Create(1);
        TutorialManager.sim = sim;
        TutorialManager.Done();
        // All that was earned on the way has been collected.
        foreach (Unlock unlock in sim.activeWorld.unlocks.Where(unlock => unlock.IsReqSatisfied(sim)))
            unlock.isCollected = true;
        return sim;
    }

    private static Simulator MakeYoung(int minutes)
    {
        var player = new AutoPlayer(1);
        player.Play(minutes * 60f);
        TutorialManager.Reset();
        TutorialManager.first = TutorialManager.First.FIN;
        return player.sim;
    }
}
