/*
 * Surrounds each test with a freshly opened library, a stage and a local server, and undoes all of
 * it in Dispose. Derived tests place behaviours on the stage and call PassUntil, which advances
 * the clock and resumes frame tasks until a condition holds. Log, Screen, Web and Library are
 * static, which is why tests must not run in parallel.
 */
using System.Diagnostics;
using Engine.Storage;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Publisher.Tests;

/// <summary>A program that carries the library: its own stage and stores, frames that pass, and everything put back afterwards.</summary>
public abstract class Guest : IDisposable
{
    private const float FRAME = 0.25f;

    /// <summary>
    /// Field initializers run before the constructor body, so this holds the values from before
    /// logging was switched off.
    /// </summary>
    private readonly (bool Log, int Frames, int Sleep, TimeSpan Patience) before = (Log.IsEnabled, Screen.TargetFrameRate, Screen.SleepTimeout, Web.Patience);
    private readonly string folder = Directory.CreateTempSubdirectory("publisher").FullName;

    private protected readonly LocalServer server = new();
    protected readonly Stage stage = new();

    protected Guest()
    {
        Log.IsEnabled = false;
        Library.Open(stage.Root, new Settings(), new Preferences(), folder);
        Library.Settings.Set("publisher.house-ads", server.Address);
    }

    public void Dispose()
    {
        // Walks a copy, because destroying a node can change the list of children.
        foreach (Node node in stage.Root.Children.ToArray())
            node.Destroy();
        FrameTasks.Clear();
        server.Dispose();
        Directory.Delete(folder, recursive: true);
        (Log.IsEnabled, Screen.TargetFrameRate, Screen.SleepTimeout, Web.Patience) = before;
        GC.SuppressFinalize(this);
    }

    /// <summary>For a server that will not answer.</summary>
    protected static void ExpectSilence() => Web.Patience = TimeSpan.FromSeconds(0.2);

    protected T Place<T>(T behaviour) where T : Behaviour
    {
        stage.Root.Add(new Node(typeof(T).Name) { Behaviours = { behaviour } });
        return behaviour;
    }

    /// <summary>Lets frames pass until it is so.</summary>
    protected static void PassUntil(Func<bool> isSo)
    {
        // Measures real time, not the game clock, so a condition that never comes true fails after
        // 20 seconds instead of hanging.
        var time = Stopwatch.StartNew();
        while (!isSo())
        {
            Assert.True(time.Elapsed < TimeSpan.FromSeconds(20), "It never came to that.");
            Pass();
        }
    }

    protected static void Pass()
    {
        Clock.Advance(FRAME);
        FrameTasks.Resume();
        // Gives downloads on other threads real time to get on; without it the frames would race
        // ahead of the server.
        Thread.Sleep(2);
    }
}
