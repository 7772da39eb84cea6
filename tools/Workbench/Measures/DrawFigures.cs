using System.Diagnostics;
using Engine.Drawing;
using Engine.Host;
using Engine.Motion;
using Engine.Scene;
using SkiaSharp;
using Ui;
using Workbench.Shots;

namespace Workbench.Measures;

/// <summary>What it costs to draw a busy fight with its screen in memory, as the window does on machines without a graphics card.</summary>
internal static class DrawFigures
{
    private const int WIDTH = 720;
    private const int HEIGHT = 1280;
    private const float FRAME = 1 / 60f;
    private const int FRAMES = 60;
    private const int STEPS_BETWEEN = 10;
    private const int TRIES = 12;

    public static void Print()
    {
        Pictures.Immediate = true;
        Pictures.PixelsPerUnit = WIDTH / Screen.CANVAS_WIDTH;
        var stage = new Stage();
        stage.Resize(WIDTH, HEIGHT);
        ScreenShot.Build(stage, UiState.NONE, new ShotVerb.Options(["--size", $"{WIDTH}x{HEIGHT}"]));
        using var bitmap = new SKBitmap(WIDTH, HEIGHT, SKColorType.Bgra8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        TimeSpan work = TimeSpan.Zero;
        TimeSpan wall = TimeSpan.Zero;
        for (int i = 0; i < FRAMES; i++)
        {
            for (int step = 0; step < STEPS_BETWEEN; step++)
            {
                stage.Step(FRAME);
                Tweens.Advance(FRAME, FRAME);
            }

            // The best of several drawings: everything else is other work of the machine.
            TimeSpan leastWork = TimeSpan.MaxValue;
            TimeSpan leastWall = TimeSpan.MaxValue;
            for (int attempt = 0; attempt < TRIES; attempt++)
            {
                TimeSpan before = Environment.CpuUsage.TotalTime;
                long start = Stopwatch.GetTimestamp();
                stage.Draw(canvas);
                TimeSpan time = Stopwatch.GetElapsedTime(start);
                TimeSpan used = Environment.CpuUsage.TotalTime - before;
                leastWall = time < leastWall ? time : leastWall;
                leastWork = used < leastWork ? used : leastWork;
            }

            work += leastWork;
            wall += leastWall;
        }

        Bench.Print("frame-draw", work.TotalMilliseconds / FRAMES, "ms");
        Bench.Print("frame-draw-wall", wall.TotalMilliseconds / FRAMES, "ms");
    }
}
