using Engine.Drawing;
using Engine.Rigs;
using Engine.Scene;
using Engine.Widgets;
using SkiaSharp;

namespace Tests;

/// <summary>The drawn figures as they are built: what an eye on one sheet misses.</summary>
public class FigureTests
{
    private const float FPS = Animation.FRAMES_PER_SECOND;
    private const int MONTH = 30 * 24 * 60 * 60;

    private static IEnumerable<RigData> Figures => Rigs.Names.Select(Rigs.Get);

    [Fact]
    public void EveryLookHasAllItsPictures()
    {
        // Forgets what other tests have missed.
        Packs.Open();
        foreach (RigData figure in Figures)
        {
            for (int i = 0; i < figure.AllSkins.Count; i++)
            {
                var rig = new Rig(figure);
                rig.SetSkin(i);
                rig.Measure();
            }
        }

        Faults.None(Pictures.Missing);
    }

    [Fact]
    public void MovementsEndWhereTheNextOnesBegin()
    {
        const float NEAR = 4;
        var jumps = new List<string>();
        foreach (RigData figure in Figures.Where(f => f.AllAnimations.Any(a => a.Name.StartsWith("attack_1", StringComparison.Ordinal))))
        {
            if (figure.AllAnimations.FirstOrDefault(a => a.Name.StartsWith("idle", StringComparison.Ordinal)) is not { } idle)
                continue;
            foreach (Animation move in figure.AllAnimations.Where(a => a.Name.StartsWith("attack", StringComparison.Ordinal) || a.Name.StartsWith("passive", StringComparison.Ordinal)))
            {
                float start = Gap(figure, idle, 0, move, 0);
                float end = Gap(figure, idle, 0, move, move.Duration);
                if (start > NEAR || end > NEAR)
                    jumps.Add($"{figure.Name} {move.Name}: {start:0.0}, {end:0.0}");
            }
        }

        Faults.None(jumps);
    }

    [Fact]
    public void TheSameTimeGivesTheSamePoseAndALoopRepeats()
    {
        RigData figure = Rigs.Get("Horatio");
        Animation idle = figure.FindAnimation("idle_1")!;
        Animation attack = figure.FindAnimation("attack_1")!;
        Assert.Equal(0, Gap(figure, idle, 0.4f, idle, 0.4f + idle.Duration), 0.05f);
        Assert.Equal(0, Gap(figure, attack, attack.Duration, attack, attack.Duration + 5), 0.001f);

        // Nothing of what a figure did before is left in its next pose.
        var used = new Rig(figure);
        used.Apply(figure.FindAnimation("death")!, 0.5f, false);
        used.Apply(attack, 16 / FPS, false);
        var fresh = new Rig(figure);
        fresh.Apply(attack, 16 / FPS, false);
        Assert.Equal(fresh.PointOf("weapon"), used.PointOf("weapon"));
    }

    /// <summary>On a page that stays open.</summary>
    [Fact]
    public void ALoopStillMovesAfterAMonth()
    {
        var stage = new Stage();
        var figure = new Figure("Horatio");
        stage.Canvas.Add(figure);
        figure.Play("idle_1", loop: true);
        figure.Time = MONTH;
        stage.Step(1 / FPS);
        float before = figure.Time;
        stage.Step(1 / FPS);
        Assert.Equal(1 / FPS, figure.Time - before, 0.001f);
    }

    [Fact]
    public void APlaceStillMovesAfterAMonth()
    {
        var place = Landscape.Get("places/forest");
        byte[] first, later, again;
        do
        {
            (first, later, again) = (Paint(place, MONTH), Paint(place, MONTH + 1 / 60.0), Paint(place, MONTH));
        }
        while (!first.SequenceEqual(again)); // Its pixels are made meanwhile.
        Assert.NotEqual(first, later);
    }

    [Fact]
    public void PosingAllocatesNothing()
    {
        var rig = new Rig(Rigs.Get("Thour"));
        Animation attack = rig.Data.FindAnimation("attack_1")!;
        rig.Apply(attack, 0.1f, false);
        long least = long.MaxValue;
        // A collection in the middle of a run spoils its count.
        for (int run = 0; run < 5; run++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i < 100; i++)
                rig.Apply(attack, i / 90f, false);
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Assert.Equal(0, least);
    }

    private static byte[] Paint(Landscape place, double seconds)
    {
        using var bitmap = new SKBitmap(820, 1458);
        using var canvas = new SKCanvas(bitmap);
        place.Draw(canvas, seconds);
        return bitmap.Bytes;
    }

    /// <summary>How far the joint that moved most is from where it was, in canvas units. Tails and hats may still swing.</summary>
    private static float Gap(RigData figure, Animation a, float timeA, Animation b, float timeB)
    {
        var one = new Rig(figure);
        var two = new Rig(figure);
        one.Apply(a, timeA, a.Name.StartsWith("idle", StringComparison.Ordinal));
        two.Apply(b, timeB, b.Name.StartsWith("idle", StringComparison.Ordinal));
        string[] joints = ["torso", "body", "hand-far", "hand-near", "leg-far", "leg-near", "head"];
        return joints.Max(j => SKPoint.Distance(one.PointOf(j), two.PointOf(j)));
    }
}
