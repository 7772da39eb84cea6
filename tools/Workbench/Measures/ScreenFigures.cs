/*
 * Measures what a frame of the interface costs in time and allocated memory. Print builds one
 * simulator, stage and UiManager, reports the processor time that this took, and then hands the
 * same three to Measure for each screen, so the second screen carries on from the state that the
 * first one left. Measure advances clock, interface, tweens and stage by hand and draws onto a
 * null surface.
 */
using System.Diagnostics;
using Core;
using DevTools;
using Engine.Host;
using Engine.Motion;
using Engine.Scene;
using Render;
using Simulation;
using SkiaSharp;
using Ui;

namespace Workbench.Measures;

/// <summary>What the interface costs, handed to a canvas that draws nothing.</summary>
internal static class ScreenFigures
{
    private const float FRAME = 1 / 60f;
    private const int FRAMES = 600;

    public static void Print()
    {
        LM.Initialize(ParsedLoc.Load(Path.Combine(AppContext.BaseDirectory, "assets", "texts")));
        Simulator sim = LongGame.Create(1);
        TutorialManager.sim = sim;
        TutorialManager.Done();
        var stage = new Stage();
        // Most of it is code that runs for the first time; a busy machine would multiply the time on the clock.
        TimeSpan before = System.Environment.CpuUsage.TotalTime;
        var ui = new UiManager();
        stage.Canvas.Children.Add(ui);
        ui.Init(sim, new SoundManager { muteMusic = true });
        ui.OnScreenSizeChanged(ScreenRes.GetCurrentRes());
        // Counts the processor time of the whole process, so work on background threads is
        // included and waiting is not.
        Bench.Print("ui-start", (System.Environment.CpuUsage.TotalTime - before).TotalMilliseconds, "ms");
        Measure(ui, sim, stage, UiState.NONE, "ui-battle");
        Measure(ui, sim, stage, UiState.HEROES, "ui-heroes");
    }

    private static void Measure(UiManager ui, Simulator sim, Stage stage, UiState state, string name)
    {
        using var surface = SKSurface.CreateNull(820, 1458);
        var taps = new Taps();
        ui.state = state;
        double best = double.PositiveInfinity;
        double bytes = double.PositiveInfinity;
        // The smallest value of six runs is kept, so first-time compilation and disturbances in
        // the early runs drop out. Time and bytes are minimised separately and may come from
        // different runs.
        for (int run = 0; run < 6; run++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            long start = Stopwatch.GetTimestamp();
            for (int i = 0; i < FRAMES; i++)
            {
                Clock.Advance(FRAME);
                ui.UpdateUi(FRAME, sim, taps);
                // Emptied each frame, so that sounds queued in one frame are not carried into the
                // next.
                UiManager.sounds.Clear();
                Tweens.Advance(FRAME, FRAME);
                stage.Step(FRAME);
                stage.Draw(surface.Canvas);
            }

            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds / FRAMES);
            bytes = Math.Min(bytes, (GC.GetAllocatedBytesForCurrentThread() - before) / (double)FRAMES);
        }

        Bench.Print(name + "-cpu", best, "ms");
        Bench.Print(name + "-alloc", bytes, "bytes");
    }
}
