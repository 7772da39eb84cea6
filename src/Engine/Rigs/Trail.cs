/*
 * Turns the fast part of a weapon's swing into filled, tapering paths and keeps them on the
 * animation. At rounds the wanted frame to a slot and has Make fill it on first use; Make samples
 * the blade through TipAt, cuts the slow ends off and splits the rest into runs by side, which
 * AddBand outlines. Each side has a wide edge and a narrower white core on top. Draw shows one
 * side per call, so a figure needs a call before it is drawn and another after it.
 */
using SkiaSharp;

namespace Engine.Rigs;

/// <summary>The way of a weapon during the last frames, where it was fast. In a spin the nearer half lies in front.</summary>
internal sealed class Trail
{
    /// <summary>
    /// Units per frame, not per sample: with STEP at 0.15 two neighbouring samples must lie more
    /// than 14.25 apart.
    /// </summary>
    private const float FAST = 95;
    private const float STEP = 0.15f;
    private const int PARTS_OF_A_FRAME = 4;

    private static readonly SKPaint edgePaint = new() { Color = new SKColor(0xFFFF9A2B), IsAntialias = true };
    private static readonly SKPaint corePaint = new() { Color = SKColors.White, IsAntialias = true };
    /// <summary>
    /// Marks a slot that was worked out and came to nothing; null there means not yet made, and
    /// would be tried again on every call.
    /// </summary>
    private static readonly Trail none = new(null, null, null, null);

    private readonly SKPath? edgeBehind;
    private readonly SKPath? coreBehind;
    private readonly SKPath? edgeInFront;
    private readonly SKPath? coreInFront;

    private Trail(SKPath? edgeBehind, SKPath? coreBehind, SKPath? edgeInFront, SKPath? coreInFront) =>
        (this.edgeBehind, this.coreBehind, this.edgeInFront, this.coreInFront) = (edgeBehind, coreBehind, edgeInFront, coreInFront);

    /// <summary>The trail at a frame, or none. Drawn once for each quarter of a frame and kept.</summary>
    public static Trail? At(RigData rig, Animation animation, float frame)
    {
        Animation.Swing swing = animation.Trail;
        frame = Pose.Wrap(animation, frame);
        if (rig.Tip == null || swing.Frames == 0 || frame < swing.From || frame > swing.To + swing.Frames)
            return null;
        // With From 10, To 14 and Frames 3 this makes 30 slots; frame 11.3 rounds to slot 5, which
        // is made for 11.25. The end, 17, lands in slot 28.
        animation.Trails ??= new Trail?[(int)MathF.Ceiling((swing.To + swing.Frames - swing.From) * PARTS_OF_A_FRAME) + 2];
        int i = (int)MathF.Round((frame - swing.From) * PARTS_OF_A_FRAME);
        Trail trail = animation.Trails[i] ??= Make(rig, animation, swing.From + (i / (float)PARTS_OF_A_FRAME));
        return trail == none ? null : trail;
    }

    public void Draw(SKCanvas canvas, in SKMatrix figure, in Affine ground, bool inFront)
    {
        SKPath? edge = inFront ? edgeInFront : edgeBehind;
        SKPath? core = inFront ? coreInFront : coreBehind;
        if (edge != null && core != null)
        {
            // Replaces the canvas's matrix and does not restore it. Ground is applied to the
            // points first, then the figure.
            canvas.SetMatrix(figure.PreConcat(ground.ToMatrix()));
            canvas.DrawPath(edge, edgePaint);
            canvas.DrawPath(core, corePaint);
        }
    }

    private static Trail Make(RigData rig, Animation animation, float frame)
    {
        Animation.Swing swing = animation.Trail;
        var way = new List<(SKPoint Outer, SKPoint Inner, bool Near)>();
        int steps = (int)MathF.Round(swing.Frames / STEP);
        for (int i = 0; i <= steps; i++)
        {
            // Oldest sample first, the wanted frame last. Times outside the swing are left out, so
            // the tail shrinks away after To.
            float at = frame - swing.Frames + (i * STEP);
            if (at >= swing.From && at <= swing.To)
                way.Add(TipAt(rig, animation, at));
        }

        int first = 0;
        int last = 0;
        int fast = 0;
        for (int i = 1; i < way.Count; i++)
        {
            if (SKPoint.Distance(way[i].Outer, way[i - 1].Outer) / STEP > FAST)
            {
                // A step joins two samples, so the first fast one also keeps the sample before it.
                // Slow steps between fast ones stay, or the band would tear.
                first = fast++ == 0 ? i - 1 : first;
                last = i;
            }
        }

        if (fast < 3)
            return none;
        way = way[first..(last + 1)];
        using SKPathBuilder edgeBehind = new(), coreBehind = new(), edgeInFront = new(), coreInFront = new();
        for (int a = 0, b; a < way.Count - 1; a = b)
        {
            // A step belongs to the side of its later sample, and the next run starts at the
            // sample where this one ends. Far, far, far, near, near gives the runs 0 to 2 and 2 to
            // 4.
            bool near = way[a + 1].Near;
            b = a + 1;
            while (b < way.Count - 1 && way[b + 1].Near == near)
                b++;
            AddBand(near ? edgeInFront : edgeBehind, way, 0, 0.85f, a, b);
            AddBand(near ? coreInFront : coreBehind, way, 0.05f, 0.6f, a, b);
        }

        return new Trail(edgeBehind.Detach(), coreBehind.Detach(), edgeInFront.Detach(), coreInFront.Detach());
    }

    /// <summary>Between two shares of the blade, pointed where the swing began.</summary>
    private static void AddBand(SKPathBuilder path, List<(SKPoint Outer, SKPoint Inner, bool Near)> way, float low, float high, int from, int to)
    {
        SKPoint Point(int i, float share)
        {
            // Counts along the whole way, not the run, so the width carries on where the side
            // changes. Of 11 samples the first has depth 0 and the sixth 0.62 of its share. Make's
            // least of three fast steps keeps the divisor above 0.
            float depth = share * MathF.Pow(i / (float)(way.Count - 1), 0.7f);
            return new SKPoint(way[i].Outer.X + ((way[i].Inner.X - way[i].Outer.X) * depth), way[i].Outer.Y + ((way[i].Inner.Y - way[i].Outer.Y) * depth));
        }

        // A curve past the corners, or fast swings would show them.
        void Edge(float share, int first, int last)
        {
            int step = Math.Sign(last - first);
            path.LineTo(Point(first, share));
            for (int i = first + step; i != last; i += step)
            {
                SKPoint corner = Point(i, share);
                SKPoint next = Point(i + step, share);
                path.QuadTo(corner, i + step == last ? next : new SKPoint((corner.X + next.X) / 2, (corner.Y + next.Y) / 2));
            }
        }

        path.MoveTo(Point(from, low));
        Edge(low, from, to);
        Edge(high, to, from);
        path.Close();
    }

    /// <summary>
    /// Needs a rig with a tip, which At has checked, and overwrites the turns of the shared pose.
    /// </summary>
    private static (SKPoint Outer, SKPoint Inner, bool Near) TipAt(RigData rig, Animation animation, float frame)
    {
        Tip tip = rig.Tip!.Value;
        Pose pose = Pose.Shared;
        pose.Key(rig, animation, frame, rig.Blade, pose.Turns);
        float spin = Pose.SpinAt(animation, Pose.Wrap(animation, frame));
        // Draw brings the ground in by its matrix, so it must not count here too. In a spin the
        // cosine below does the narrowing, hence the root's plain width.
        pose.Turns[Joint.GROUND] = Turn.Rest;
        if (spin != 0)
            pose.Turns[Joint.ROOT].ScaleX = 1;
        var world = new Affine[rig.Joints.Length];
        pose.Place(rig, rig.Blade, world);
        (float sin, float cos) = MathF.SinCos(spin);
        (float x, float y) = world[tip.Joint].At(tip.X, tip.Y);
        (float ix, float iy) = world[tip.Joint].At(tip.InnerX, tip.InnerY);
        // A spin moves the point round a flat ellipse: x = 100 at a quarter turn gives 0 across,
        // 13 added to y, and near. Without a spin the sine is 0, so the whole trail counts as
        // behind.
        return (new SKPoint(x * cos, y + (x * sin * 0.13f)), new SKPoint(ix * cos, iy + (ix * sin * 0.13f)), x * sin > 0);
    }
}
