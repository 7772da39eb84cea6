/*
 * Lets an AutoPlayer play a new game, one simulated minute at a time, and prints a line for each.
 * Without --minutes it is a test: the stage reached at the first prestige is compared with the one
 * reached after twice that time, and the exit code is 1 if the game got no further. With --minutes
 * it only reports, and with --window the same player is handed to PlayWindow.
 */
using Core;
using DevTools;
using Engine.Host;
using Simulation;

namespace Workbench;

/// <summary>Plays a new game without a window and tells how it goes.</summary>
internal static class PlayVerb
{
    private const int MINUTES_UNTIL_PRESTIGE_MAX = 300;

    /// <summary>Without a number of minutes it plays until the first prestige and as long again, which must lead further.</summary>
    public static int Run(string[] args)
    {
        bool isUntilPrestige = !args.Contains("--minutes");
        int seed = GetOption(args, "--seed", 1);
        LM.Initialize(ParsedLoc.Load(Path.Combine(AppContext.BaseDirectory, "assets", "texts")));
        Log.IsEnabled = false;
        var player = new AutoPlayer(seed);
        if (args.Contains("--window"))
            return PlayWindow.Show(player, GetOption(args, "--minutes", 10));
        Simulator sim = player.sim;
        // Stays at the maximum if no prestige happens, so the comparison at the end fails and the
        // exit code is 1.
        int firstStage = int.MaxValue;
        int minutes = GetOption(args, "--minutes", MINUTES_UNTIL_PRESTIGE_MAX);
        for (int minute = 1; minute <= minutes; minute++)
        {
            // Taken before the minute is played, so that a difference afterwards shows a prestige
            // within it.
            int numPrestiges = sim.numPrestiges;
            player.Play(60f);
            PrintMinute(player, minute);
            if (sim.numPrestiges == numPrestiges)
                continue;
            PrestigeRunStat run = sim.lastPrestigeRunstats!;
            Console.WriteLine($"prestige in minute {minute}: stage {run.stage}, {run.mythStones} mythstones");
            if (isUntilPrestige && numPrestiges == 0)
            {
                firstStage = sim.worldStandard.maxStageReached;
                // Moves the end of the running loop: a first prestige in minute 40 ends it after
                // minute 80, one in minute 200 after minute 400, beyond the initial limit. The
                // count from before the minute is zero just for the first prestige, so later ones
                // don't move it again.
                minutes = 2 * minute;
            }
        }

        if (!isUntilPrestige)
            return 0;
        bool isFurther = sim.worldStandard.maxStageReached > firstStage;
        Console.WriteLine(isFurther
            ? $"further in the same time: stage {sim.worldStandard.maxStageReached} after {firstStage}"
            : "the prestige led no further");
        return isFurther ? 0 : 1;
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
        // The fallback also applies when the name is the last argument and has no value; a value
        // that is no whole number throws.
        int i = Array.IndexOf(args, name);
        return i >= 0 && i + 1 < args.Length ? int.Parse(args[i + 1]) : fallback;
    }
}
