using Core;
using DevTools;
using Engine.Host;
using Simulation;

namespace Workbench;

/// <summary>Plays a new game without a window and tells how it goes.</summary>
internal static class PlayVerb
{
    public static int Run(string[] args)
    {
        int minutes = GetOption(args, "--minutes", 10);
        int seed = GetOption(args, "--seed", 1);
        LM.Initialize(ParsedLoc.Load(Path.Combine(AppContext.BaseDirectory, "assets", "texts")));
        Log.IsEnabled = false;
        var player = new AutoPlayer(seed);
        if (args.Contains("--window"))
        {
            return PlayWindow.Show(player, minutes);
        }

        for (int minute = 1; minute <= minutes; minute++)
        {
            player.Play(60f);
            PrintMinute(player, minute);
        }

        return 0;
    }

    public static void PrintMinute(AutoPlayer player, int minute)
    {
        World world = player.sim.worldStandard;
        Console.WriteLine(
            $"minute {minute,3}  stage {world.GetStageNumber(),3} of {world.maxStageReached,3}  gold {world.gold.GetString(),8}"
            + $"  heroes {world.heroes.Count} ({string.Join(", ", world.heroes.Select(hero => hero.GetLevel()))})"
            + $"  ring {world.GetTotemLevel()}  prestiges {player.sim.numPrestiges}");
    }

    private static int GetOption(string[] args, string name, int fallback)
    {
        int i = Array.IndexOf(args, name);
        return i >= 0 && i + 1 < args.Length ? int.Parse(args[i + 1]) : fallback;
    }
}
