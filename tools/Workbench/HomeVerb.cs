using DevTools;
using Engine.Storage;
using SaveLoad;
using Services;
using Simulation;
using Ui;

namespace Workbench;

/// <summary>Makes a data folder with a grown game, to play it in the real window.</summary>
internal static class HomeVerb
{
    public static int Run(string[] args)
    {
        if (args.Length == 0)
            return 2;
        using var preferences = Preferences.Open(Path.Combine(args[0], "preferences"));
        Outside.Preferences = preferences;
        Simulator sim = LongGame.Create(1);
        TutorialManager.sim = sim;
        TutorialManager.Done();
        // All that was earned on the way has been collected.
        foreach (Unlock unlock in sim.activeWorld.unlocks.Where(unlock => unlock.IsReqSatisfied(sim)))
            unlock.isCollected = true;
        SaveLoadManager.Save(sim, false, DateTime.MaxValue);
        preferences.Flush();
        Console.WriteLine($"VARNHOLT_HOME={Path.GetFullPath(args[0])} dotnet run -c Release --project src/Game");
        return 0;
    }
}
