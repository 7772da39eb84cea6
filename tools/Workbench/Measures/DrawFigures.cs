using System.Diagnostics;
using Engine.Drawing;
using Engine.Host;
using Engine.Motion;
using Engine.Scene;
using Ui;
using Workbench.Shots;

namespace Workbench.Measures;

/// <summary>What it costs to draw a busy fight with its screen in memory, as the window does on machines without a graphics card.</summary>
internal static class DrawFigures
{
    private const int WIDTH = 720;
    private const int HEIGHT = 1280;
    private const float FRAME = 1 / 60f;
    private const int FRAMES = 20;
    private const int STEPS_BETWEEN = 30;
    private const int ROUNDS = 4;
    private const int DRAWINGS = 8;

    public static void Print()
    {
        Pictures.Immediate = true;
        Pictures.PixelsPerUnit = WIDTH / Screen.CANVAS_WIDTH;
        var stage = new Stage();
        stage.Resize(WIDTH, HEIGHT);
        ScreenShot.Build(stage, UiState.NONE, new ShotVerb.Options(["--size", $"{WIDTH}x{HEIGHT}"]));
        using var frame = new MemoryFrame();
        TimeSpan work = TimeSpan.Zero;
        TimeSpan wall = TimeSpan.Zero;
        for (int i = 0; i < FRAMES; i++)
        {
            for (int step = 0; step < STEPS_BETWEEN; step++)
            {
                stage.Step(FRAME);
                Tweens.Advance(FRAME, FRAME);
            }

            // The best of several rounds: everything else is other work of the machine.
            TimeSpan leastWork = TimeSpan.MaxValue;
            TimeSpan leastWall = TimeSpan.MaxValue;
            for (int round = 0; round < ROUNDS; round++)
            {
                TimeSpan before = Environment.CpuUsage.TotalTime;
                for (int drawing = 0; drawing < DRAWINGS; drawing++)
                {
                    long start = Stopwatch.GetTimestamp();
                    stage.Draw(frame.Begin(WIDTH, HEIGHT));
                    frame.End();
                    TimeSpan time = Stopwatch.GetElapsedTime(start);
                    leastWall = time < leastWall ? time : leastWall;
                }

                TimeSpan used = (Environment.CpuUsage.TotalTime - before) / DRAWINGS;
                leastWork = used < leastWork ? used : leastWork;
            }

            work += leastWork;
            wall += leastWall;
        }

        Bench.Print("frame-draw", work.TotalMilliseconds / FRAMES, "ms");
        Bench.Print("frame-draw-wall", wall.TotalMilliseconds / FRAMES, "ms");
    }
}
