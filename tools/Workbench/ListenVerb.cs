using System.Numerics;
using Core;
using DevTools;
using Engine.Host;
using Engine.Sound;
using Render;
using Simulation;
using Workbench.Measures;

namespace Workbench;

/// <summary>Plays without a window, taps and buys, and keeps what one would have heard.</summary>
internal static class ListenVerb
{
    private const float STEP = 1f / 30f;
    private const int FRAMES = (int)(Samples.RATE * STEP);
    private const int TAP_EVERY = 7;
    private const int MOST = 25;

    public static int Run(string[] args)
    {
        if (args.Length == 0)
            return 2;
        float seconds = args.Length > 1 ? float.Parse(args[1]) : 60f;
        var shares = new Dictionary<string, (int Plays, double Power)>();
        Samples heard = Record(seconds, args.Contains("--long"), args.Contains("--quiet"), shares);
        WaveFile.Write(args[0], heard);
        var report = SoundReport.Make(heard);
        Console.WriteLine($"peak {report.Peak:F1} dB, {report.Loudness:F1} LUFS; most of it:");
        double all = shares.Values.Sum(share => share.Power);
        foreach ((string name, (int plays, double power)) in shares.OrderByDescending(share => share.Value.Power).Take(MOST))
            Console.WriteLine($"{100 * power / all,5:F1} %  {name}, {plays} times");
        return 0;
    }

    /// <summary>Adds up how much of all that is heard comes from each slot.</summary>
    private static void Count(SoundManager manager, HashSet<AudioSourceSimple> known, Dictionary<string, (int Plays, double Power)> shares)
    {
        foreach (AudioSourceSimple active in manager.sourcesActive)
        {
            if (!active.source.IsPlaying || !known.Add(active))
                continue;
            AudioClip clip = active.source.Clip!;
            SoundReport report = Sounds.Measure(clip.Name);
            string slot = clip.Name.Split('.')[0];
            (int plays, double power) = shares.GetValueOrDefault(slot);
            double energy = Math.Pow(10, report.Moment / 10) * active.source.Volume * active.source.Volume * Math.Min(report.Seconds, 1f);
            shares[slot] = (plays + 1, power + energy);
        }
    }

    /// <summary>The processor's work, in milliseconds, for all sounds of the first minute, and for the music behind them.</summary>
    public static void PrintFigures()
    {
        Sounds.Open(Path.Combine(AppContext.BaseDirectory, "assets", "sounds"));
        Record(60f, isLongGame: true, isQuiet: true);
        Bench.Print("sound-minute", Mixer.TimeOfMaking.TotalMilliseconds, "ms");
        TimeSpan before = Mixer.TimeOfMaking;
        Record(STEP, isLongGame: true, isQuiet: false);
        Bench.Print("sound-music", (Mixer.TimeOfMaking - before).TotalMilliseconds, "ms");
    }

    private static Samples Record(float seconds, bool isLongGame, bool isQuiet, Dictionary<string, (int Plays, double Power)>? shares = null)
    {
        Log.IsEnabled = false;
        Mixer.IsRecording = true;
        var manager = new SoundManager();
        Simulator sim = isLongGame ? LongGame.Create(1) : new AutoPlayer(1).sim;
        if (!isQuiet)
            manager.PlayLoopedInfinite(SoundType.MUSIC, "music", 0f, 1f, manager.musicStandard, 0f);
        sim.ClearSounds();

        int steps = (int)MathF.Ceiling(seconds / STEP);
        short[] left = new short[steps * FRAMES], right = new short[steps * FRAMES];
        float[] block = new float[FRAMES * 2];
        var taps = new Taps();
        var known = new HashSet<AudioSourceSimple>();
        for (int i = 0; i < steps; i++)
        {
            taps.Reset();
            if (i % TAP_EVERY == 0)
                taps.AddNewSimPos(new Vector3(0.3f, 0f, 0f));
            sim.Update(STEP, taps, null);
            World world = sim.worldStandard;
            for (int hero = 0; hero < world.heroes.Count; hero++)
            {
                if (world.heroes[hero].CanActivateSkill(0))
                    sim.TryUseSkill(hero);
            }

            foreach (SoundEvent sound in sim.GetActiveWorldSounds())
                manager.ApplyEvent(sound);
            sim.ClearSounds();
            manager.UpdateSound(STEP);
            if (shares != null)
                Count(manager, known, shares);
            Mixer.Mix(block);
            for (int f = 0; f < FRAMES; f++)
            {
                left[i * FRAMES + f] = (short)(block[2 * f] * short.MaxValue);
                right[i * FRAMES + f] = (short)(block[2 * f + 1] * short.MaxValue);
            }
        }

        Mixer.IsRecording = false;
        return new Samples(left, right);
    }
}
