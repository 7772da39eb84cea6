using System.Diagnostics;
using Engine.Drawing;
using Engine.Host;
using Engine.Motion;
using Engine.Scene;
using SkiaSharp;
using Workbench.Shots;

namespace Workbench.Measures;

/// <summary>What a frame of a busy fight costs the processor: the model's step, the renderer's and the drawing, without the graphics card's share.</summary>
internal static class BattleFigures
{
    private const float FRAME = 1 / 60f;
    private const int FRAMES = 600;

    public static void Print()
    {
        Pictures.Immediate = false;
        Pictures.PixelsPerUnit = 1;
        var stage = new Stage();
        stage.Resize(Screen.CANVAS_WIDTH, 1458);
        stage.Root.Add(new Fight(stage, "forest", new ShotVerb.Options(["--heroes", "HORATIO,THOUR,IDA,BLIND_ARCHER,DEREK", "--wave", "430"])));
        using var surface = SKSurface.CreateNull(820, 1458);
        void Run()
        {
            for (int i = 0; i < FRAMES; i++)
            {
                stage.Step(FRAME);
                Tweens.Advance(FRAME, FRAME);
                stage.Draw(surface.Canvas);
            }
        }

        for (int i = 0; i < 6; i++)
            Run();
        Thread.Sleep(300); // pixels and trails that are made once, and the second compilation of the code
        Run();
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        long start = Stopwatch.GetTimestamp();
        Run();
        Bench.Print("frame-cpu", Stopwatch.GetElapsedTime(start).TotalMilliseconds / FRAMES, "ms");
        Bench.Print("frame-alloc", (GC.GetAllocatedBytesForCurrentThread() - bytes) / (double)FRAMES, "bytes");
    }
}
