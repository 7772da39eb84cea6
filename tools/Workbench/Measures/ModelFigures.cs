using System.Diagnostics;
using Core;
using DevTools;
using Simulation;

namespace Workbench.Measures;

/// <summary>What the model costs, measured on a long game.</summary>
internal static class ModelFigures
{
    private const float STEP = 1f / 60f;
    private const int STEPS = 6000;

    public static void Print()
    {
        Simulator sim = LongGame.Create(1);
        World world = sim.worldStandard;
        Run(world, STEPS);

        // The best of several runs: everything else is other work of the machine.
        double best = double.PositiveInfinity;
        for (int i = 0; i < 8; i++)
        {
            long start = Stopwatch.GetTimestamp();
            Run(world, STEPS);
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMicroseconds / STEPS);
        }

        Bench.Print("world-step", best, "us");

        // The model's share; drawing is not in it.
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < STEPS; i++)
        {
            sim.Update(STEP, null, null);
            sim.ClearSounds();
        }

        Bench.Print("model-alloc", (GC.GetAllocatedBytesForCurrentThread() - before) / (double)STEPS, "bytes");
        Bench.Print("offline-hour", MeasureOfflineHour(sim), "ms");
    }

    private static void Run(World world, int steps)
    {
        for (int i = 0; i < steps; i++)
        {
            world.Update(STEP, null);
            world.sounds.Clear();
        }
    }

    private static double MeasureOfflineHour(Simulator sim)
    {
        var main = new Main { sim = sim };
        Main.hasEverHadPlayfabTime = true;
        double best = double.PositiveInfinity;
        for (int i = 0; i < 10; i++)
        {
            long start = Stopwatch.GetTimestamp();
            main.EarnOffline(TrustedTime.Get().AddHours(-1));
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }

        return best;
    }
}
