/*
 * Measures the average time and allocation of a frame in a fixed, crowded scene. Print fills the
 * stage, then runs the same 300 frames three times: to warm up, again after a pause, and a last
 * time between the readings of the counters. The local function Frame is the unit that is
 * measured, so work added to it changes both figures.
 */
using System.Diagnostics;
using System.Numerics;
using Engine.Drawing;
using Engine.Motion;
using Engine.Rigs;
using Engine.Scene;
using Engine.Widgets;
using SkiaSharp;

namespace Workbench.Measures;

/// <summary>What a crowded frame costs the processor, without the drawing itself.</summary>
internal static class StageFigures
{
    private const float FRAME = 1 / 30f;

    /// <summary>A crowded frame: 300 moving sprites, 60 outlined texts and 40 figures, handed to a canvas that draws nothing.</summary>
    public static void Print()
    {
        const int FRAMES = 300;
        Pictures.Immediate = false;
        var stage = new Stage();
        // A fixed seed puts everything in the same places on each start, which keeps the figures
        // comparable.
        var random = new Random(1);
        Vector3 Somewhere() => new(random.NextSingle() * 1.4f - 0.7f, random.NextSingle() * 2f - 1f, random.NextSingle());
        var sprites = new List<Sprite>();
        for (int i = 0; i < 300; i++)
        {
            sprites.Add(new Sprite("effects/pickups#gold-1") { LocalPosition = Somewhere() });
            stage.World.Add(sprites[i]);
        }

        // Only rigs with an idle animation are taken, so the First call below finds one. The list
        // must not be empty, because its length is the divisor that spreads the 40 figures over
        // the kinds.
        string[] kinds = [.. Rigs.Names.Where(n => Rigs.Get(n).AllAnimations.Any(a => a.Name.StartsWith("idle", StringComparison.Ordinal)))];
        for (int i = 0; i < 40; i++)
        {
            var figure = new Figure(kinds[i % kinds.Length]) { ArtPerUnit = Sprite.ART_PER_UNIT, LocalPosition = Somewhere() };
            figure.Play(figure.Data!.AllAnimations.First(a => a.Name.StartsWith("idle", StringComparison.Ordinal)).Name, loop: true);
            stage.World.Add(figure);
        }

        for (int i = 0; i < 60; i++)
            stage.Canvas.Add(new Label($"{i * 37}K", TextStyles.Name) { At = new(random.Next(-380, 380), random.Next(-700, 700)) });

        using var surface = SKSurface.CreateNull(820, 1458);
        void Frame(int i)
        {
            // Turns each sprite in each frame, so no sprite keeps its transform: sprite 5 has
            // rotation 5 in frame 0 and 6 in frame 1.
            for (int s = 0; s < sprites.Count; s++)
                sprites[s].Rotation = i + s;
            stage.Step(FRAME);
            Tweens.Advance(FRAME, FRAME);
            stage.Draw(surface.Canvas);
        }

        for (int i = 0; i < FRAMES; i++)
            Frame(i);
        Thread.Sleep(200); // pixels made in the background and the second compilation of the code
        for (int i = 0; i < FRAMES; i++)
            Frame(i);
        // Counts the allocations of this thread alone; what background threads allocate is not in
        // the figure.
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < FRAMES; i++)
            Frame(i);
        Bench.Print("stage-cpu", Stopwatch.GetElapsedTime(start).TotalMilliseconds / FRAMES, "ms");
        Bench.Print("stage-alloc", (GC.GetAllocatedBytesForCurrentThread() - bytes) / (double)FRAMES, "bytes");
    }
}
