using System.Diagnostics;
using Engine.Drawing;
using Engine.Host;
using Engine.Motion;
using Engine.Scene;
using Ui;
using Workbench.Shots;

namespace Workbench.Measures;

/// <summary>What it costs to draw a busy fight with its screen, and the pages over it, in memory: as the window does on machines without a graphics card.</summary>
internal static class DrawFigures
{
    private const int WIDTH = 720;
    private const int HEIGHT = 1280;
    private const float FRAME = 1 / 60f;
    private const int FRAMES = 20;
    private const int STEPS_BETWEEN = 30;
    private const int ROUNDS = 4;
    private const int DRAWINGS = 8;
    private const int PAGE_ROUNDS = 25;

    private static readonly UiState[] pages = [UiState.HEROES, UiState.SHOP, UiState.ARTIFACTS, UiState.HUB];

    public static void Print()
    {
        Pictures.Immediate = true;
        Pictures.PixelsPerUnit = WIDTH / Screen.CANVAS_WIDTH;
        using var frame = new MemoryFrame();
        PrintFight(frame);
        TimeSpan work = TimeSpan.Zero;
        foreach (UiState page in pages)
            work += MeasurePage(frame, Open(page));
        Bench.Print("page-draw", work.TotalMilliseconds / pages.Length, "ms");
    }

    private static void PrintFight(MemoryFrame frame)
    {
        Stage stage = Open(UiState.NONE);
        TimeSpan work = TimeSpan.Zero;
        TimeSpan wall = TimeSpan.Zero;
        for (int i = 0; i < FRAMES; i++)
        {
            for (int step = 0; step < STEPS_BETWEEN; step++)
                Step(stage);

            // The best of several rounds: everything else is other work of the machine.
            TimeSpan leastWork = TimeSpan.MaxValue;
            TimeSpan leastWall = TimeSpan.MaxValue;
            for (int round = 0; round < ROUNDS; round++)
            {
                TimeSpan before = Environment.CpuUsage.TotalTime;
                for (int drawing = 0; drawing < DRAWINGS; drawing++)
                {
                    long start = Stopwatch.GetTimestamp();
                    Draw(stage, frame);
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

    /// <summary>Most of a page rests, but not all: every drawing shows another moment.</summary>
    private static TimeSpan MeasurePage(MemoryFrame frame, Stage stage)
    {
        TimeSpan least = TimeSpan.MaxValue;
        for (int round = 0; round < PAGE_ROUNDS; round++)
        {
            TimeSpan work = TimeSpan.Zero;
            for (int i = 0; i < DRAWINGS; i++)
            {
                Step(stage);
                TimeSpan before = Environment.CpuUsage.TotalTime;
                Draw(stage, frame);
                work += Environment.CpuUsage.TotalTime - before;
            }

            least = work < least ? work : least;
        }

        return least / DRAWINGS;
    }

    private static Stage Open(UiState state)
    {
        var stage = new Stage();
        stage.Resize(WIDTH, HEIGHT);
        ScreenShot.Build(stage, state, new ShotVerb.Options(["--size", $"{WIDTH}x{HEIGHT}"]));
        return stage;
    }

    private static void Step(Stage stage)
    {
        stage.Step(FRAME);
        Tweens.Advance(FRAME, FRAME);
    }

    private static void Draw(Stage stage, MemoryFrame frame)
    {
        stage.Draw(frame.Begin(WIDTH, HEIGHT));
        frame.End();
    }
}
