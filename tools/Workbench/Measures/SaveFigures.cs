using System.Diagnostics;
using DevTools;
using Engine.Storage;
using SaveLoad;
using Services;
using Simulation;

namespace Workbench.Measures;

/// <summary>How long a save of a long game takes, from the model to the disk.</summary>
internal static class SaveFigures
{
    private const int SAVES = 50;

    public static void Print()
    {
        Simulator sim = LongGame.Create(1);
        string folder = Directory.CreateTempSubdirectory("bench-save").FullName;
        Preferences before = Outside.Preferences;
        using (var preferences = Preferences.Open(folder))
        {
            Outside.Preferences = preferences;
            double[] times = new double[SAVES];
            for (int i = 0; i < SAVES; i++)
            {
                sim.credits.Increment(1);
                long start = Stopwatch.GetTimestamp();
                SaveLoadManager.Save(sim, false, DateTime.MaxValue);
                preferences.Flush();
                times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            }

            Array.Sort(times);
            Bench.Print("save", times[SAVES / 2], "ms");
        }

        Outside.Preferences = before;
        Directory.Delete(folder, recursive: true);
    }
}
