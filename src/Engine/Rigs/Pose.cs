namespace Engine.Rigs;

/// <summary>
/// The arithmetic of movement: from an animation and a frame to the turn of every joint. Everything is a function of the
/// frame asked for; nothing remembers the frame before.
/// </summary>
internal sealed class Pose
{
    /// <summary>Every joint further from the body starts later; all arrive together.</summary>
    private const float CHAIN = 0.22f;
    private const int MAX_JOINTS = 66;
    private const int MEMORY = 12;

    [ThreadStatic]
    private static Pose? shared;

    /// <summary>Being late: hang back, swing past, come to rest.</summary>
    private static readonly float[] lag = [.. Enumerable.Range(0, MEMORY - 1).Select(k => MathF.Exp(-k / 3.2f) * MathF.Cos(k * 2 * MathF.PI / 11))];

    private readonly Turn[] left = new Turn[MAX_JOINTS];
    private readonly float[] eased = new float[16];
    private readonly Affine[][] past = [.. Enumerable.Range(0, MEMORY).Select(_ => new Affine[MAX_JOINTS])];
    private readonly float[] angles = new float[MEMORY];

    private Pose()
    {
    }

    public static Pose Shared => shared ??= new Pose();

    public Turn[] Turns { get; } = new Turn[MAX_JOINTS];

    /// <summary>Joints swapped in, shown and hidden by the pose.</summary>
    public ulong Swap { get; private set; }
    public ulong Show { get; private set; }
    public ulong Hide { get; private set; }

    /// <summary>Fills <see cref="Turns"/> for all joints, and what is swapped, shown and hidden.</summary>
    public void Set(RigData rig, Animation animation, float frame, in Past before, Affine[] world)
    {
        // Oldest first: the last one leaves the turns of this very frame.
        float hurt = before.HurtTime * Animation.FRAMES_PER_SECOND;
        float still = before.StillTime * Animation.FRAMES_PER_SECOND;
        if (rig.Late.Length > 0 || rig.Squash > 0)
        {
            for (int k = MEMORY - 1; k >= 0; k--)
            {
                Act(rig, animation, frame - k, before, hurt - k, still - k, rig.Traced);
                Place(rig, rig.Traced, past[k]);
            }
        }

        Act(rig, animation, frame, before, hurt, still, rig.All);
        Dress(rig, animation, frame, hurt);
        foreach (Animation.Shake shake in animation.Shakes)
        {
            float at = Wrap(animation, frame);
            if (at > shake.From && at < shake.To)
                Turns[shake.Joint].Degrees += shake.Degrees * (at - shake.From) / (shake.To - shake.From) * MathF.Sin(at * 2.1f);
        }

        FollowLate(rig);
        Squash(rig);
        KeepSolesAbove(rig, world);
        HoldOn(rig, animation, frame, world);
    }

    /// <summary>Where the joints stand with the current turns.</summary>
    public void Place(RigData rig, int[] joints, Affine[] world)
    {
        foreach (int j in joints)
        {
            Joint joint = rig.Joints[j];
            ref Turn t = ref Turns[joint.Slot];
            var place = Affine.Place(joint.X + t.X, joint.Y + t.Y, joint.Rest + t.Degrees, t.ScaleX, t.ScaleY);
            world[j] = j == Joint.GROUND ? place : world[joint.Parent] * place;
        }
    }

    /// <summary>The turns between two keys, each joint on its own curve, without anything else.</summary>
    public void Key(RigData rig, Animation animation, float frame, int[] joints, Turn[] turns)
    {
        while (frame < 0 && animation.After is { } after)
        {
            animation = after;
            frame += after.Length;
        }

        frame = Wrap(animation, frame);
        Animation.Key[] keys = animation.Keys;
        int i = KeyAt(keys, frame);
        Animation.Key a = keys[i];
        Animation.Key b = keys[i + 1];
        float span = b.Frame - a.Frame;
        float u = (frame - a.Frame) / span;
        eased.AsSpan().Fill(-1);
        foreach (int j in joints)
        {
            ref readonly Turn x = ref a.Turns[j];
            ref readonly Turn y = ref b.Turns[j];
            Joint joint = rig.Joints[j];
            float lift = 0;
            float k;
            if (rig.Steps[j] >= 0)
            {
                // A step takes five frames at most, and the foot leaves the ground.
                k = span <= 5 ? b.Ease.Of(u) : KeyEase.InOut.Of(Math.Clamp(((u * span) - ((span - 5) / 2)) / 5, 0, 1));
                float way = y.X - x.X - (rig.Feet[rig.Steps[j]].HeelY * (y.Degrees - x.Degrees) * (MathF.PI / 180));
                lift = MathF.Min(16, MathF.Abs(way) * 0.3f) * MathF.Sin(MathF.PI * k);
            }
            else
            {
                ref float known = ref eased[joint.Depth];
                if (known < 0)
                    known = b.Ease.Of(joint.Depth == 0 ? u : MathF.Pow(u, 1 + (CHAIN * joint.Depth)));
                k = known;
                if (j == Joint.ROOT)
                {
                    // Who changes place or rolls over hops.
                    float way = MathF.Abs(y.X - x.X);
                    float roll = MathF.Max(0, MathF.Abs(y.Degrees - x.Degrees) - 60);
                    lift = ((way > 12 ? MathF.Min(36, way * 0.25f) : 0) + roll) * MathF.Sin(MathF.PI * k);
                }
            }

            turns[j] = new Turn
            {
                Degrees = x.Degrees + ((y.Degrees - x.Degrees) * k),
                X = x.X + ((y.X - x.X) * k),
                Y = x.Y + ((y.Y - x.Y) * k) - lift,
                ScaleX = x.ScaleX + ((y.ScaleX - x.ScaleX) * k),
                ScaleY = x.ScaleY + ((y.ScaleY - x.ScaleY) * k),
                Alpha = x.Alpha + ((y.Alpha - x.Alpha) * k),
            };
        }

        if (animation.Spinning.Turns != 0)
        {
            // Seen from the side it would be a line: never thinner than half.
            float side = MathF.Cos(SpinAt(animation, frame));
            turns[Joint.ROOT].ScaleX *= MathF.CopySign(MathF.Max(MathF.Abs(side), 0.5f), side);
        }
    }

    /// <summary>Turns about the upright axis, in radians.</summary>
    public static float SpinAt(Animation animation, float frame)
    {
        Animation.Spin spin = animation.Spinning;
        return spin.Turns == 0 ? 0 : 2 * MathF.PI * spin.Turns * spin.Ease.Of(Math.Clamp((frame - spin.From) / (spin.To - spin.From), 0, 1));
    }

    public static float Wrap(Animation animation, float frame) => animation.Loop
        ? frame - (animation.Length * MathF.Floor(frame / animation.Length))
        : Math.Clamp(frame, 0, animation.Length);

    private static int KeyAt(Animation.Key[] keys, float frame)
    {
        int i = 0;
        while (i < keys.Length - 2 && keys[i + 1].Frame <= frame)
            i++;
        return i;
    }

    /// <summary>The animation, what is left of the one before, the last blow and the breath of a fallen one.</summary>
    private void Act(RigData rig, Animation animation, float frame, in Past before, float hurt, float still, int[] joints)
    {
        if (before.Left is { } last)
        {
            float leftAt = before.LeftTime * Animation.FRAMES_PER_SECOND;
            if (frame < 0)
            {
                Key(rig, last, leftAt + frame, joints, Turns);
            }
            else
            {
                Key(rig, animation, frame, joints, Turns);
                float share = 1 - KeyEase.InOut.Of(MathF.Min(1, frame / 4));
                if (share > 0)
                {
                    Key(rig, last, leftAt, joints, left);
                    left[Joint.ROOT].ScaleX = MathF.Abs(left[Joint.ROOT].ScaleX);
                    Blend(joints, share);
                }
            }
        }
        else
        {
            Key(rig, animation, frame, joints, Turns);
        }

        if (hurt is >= 0 and < 8 && rig.Hurt != null)
        {
            float share = 0.6f * (1 - (hurt / 8)) * (1 - (hurt / 8));
            foreach (int j in joints)
                Turns[j].Add(rig.Hurt[j], share);
        }

        if (still > 0 && rig.Doze != null)
        {
            float share = 0.5f - (0.5f * MathF.Cos(still * MathF.PI / 40));
            foreach (int j in joints)
                Turns[j].Add(rig.Doze[j], share);
        }
    }

    private void Blend(int[] joints, float share)
    {
        foreach (int j in joints)
        {
            ref Turn t = ref Turns[j];
            ref Turn l = ref left[j];
            t.Degrees += PoseMath.Short(l.Degrees - t.Degrees) * share;
            t.X += (l.X - t.X) * share;
            t.Y += (l.Y - t.Y) * share;
            t.ScaleX += (l.ScaleX - t.ScaleX) * share;
            t.ScaleY += (l.ScaleY - t.ScaleY) * share;
            t.Alpha += (l.Alpha - t.Alpha) * share;
        }
    }

    private void Dress(RigData rig, Animation animation, float frame, float hurt)
    {
        frame = Wrap(animation, frame);
        Animation.Key[] keys = animation.Keys;
        int i = KeyAt(keys, frame);
        float u = (frame - keys[i].Frame) / (keys[i + 1].Frame - keys[i].Frame);

        // Faces change half-way to their key, things exactly on it.
        Animation.Key things = keys[u >= 1 ? i + 1 : i];
        Swap = keys[u >= 0.5f ? i + 1 : i].Swap;
        Show = things.Show;
        Hide = things.Hide;
        if (hurt is >= 0 and < 3 && rig.HurtFace != 0)
            Swap = (Swap & ~rig.HurtRivals) | rig.HurtFace;
        foreach (Animation.Span span in animation.Spans)
        {
            if (frame < span.From || frame >= span.To)
                continue;
            ulong bit = 1ul << (span.Joint - 2);
            switch (span.Kind)
            {
                case Animation.SpanKind.Show:
                    Show |= bit;
                    break;
                case Animation.SpanKind.Hide:
                    Hide |= bit;
                    break;
                default:
                    Swap |= bit;
                    break;
            }
        }
    }

    private void FollowLate(RigData rig)
    {
        int parent = -1;
        foreach (Late late in rig.Late)
        {
            Joint joint = rig.Joints[late.Joint];
            if (joint.Parent != parent)
            {
                parent = joint.Parent;
                for (int k = 0; k < MEMORY; k++)
                    angles[k] = past[k][parent].Degrees;
            }

            float reach = MathF.Sqrt((late.CentreX * late.CentreX) + (late.CentreY * late.CentreY));
            float off = 0;
            float up = 0;
            (float bx, float by) = past[0][parent].At(joint.X, joint.Y);
            for (int k = 0; k < MEMORY - 1; k++)
            {
                (float ax, float ay) = (bx, by);
                (bx, by) = past[k + 1][parent].At(joint.X, joint.Y);
                float turned = PoseMath.Short(angles[k] - angles[k + 1]);
                if (turned == 0 && ax == bx && ay == by)
                    continue;
                (float sin, float cos) = MathF.SinCos((angles[k] + joint.Rest) * (MathF.PI / 180));
                float nx = ((late.CentreX * cos) - (late.CentreY * sin)) / reach;
                float ny = ((late.CentreX * sin) + (late.CentreY * cos)) / reach;
                off -= lag[k] * (turned + (((nx * (ay - by)) - (ny * (ax - bx))) / reach * (180 / MathF.PI)));
                up += lag[k] * (ay - by);
            }

            ref Turn turn = ref Turns[late.Joint];
            turn.Degrees += PoseMath.Soft(late.Gain * off, late.Limit);
            if (late.Hop > 0)
            {
                // A hat stays in the air a little longer.
                turn.Y -= PoseMath.Soft(MathF.Max(0, late.Hop * up), 30);
            }
        }
    }

    /// <summary>Fast up or down: long; just stopped: flat.</summary>
    private void Squash(RigData rig)
    {
        if (rig.Squash == 0)
            return;
        float speed = 0;
        for (int k = 0; k < MEMORY - 1; k++)
        {
            ref Affine now = ref past[k][rig.Body];
            ref Affine then = ref past[k + 1][rig.Body];
            speed += lag[k] * (MathF.Abs(now.F - then.F) - (0.5f * MathF.Abs(now.E - then.E)));
        }

        float stretch = 1 + PoseMath.Soft(rig.Squash * speed, 0.16f);
        Turns[Joint.GROUND].ScaleX /= stretch;
        Turns[Joint.GROUND].ScaleY *= stretch;
    }

    private void KeepSolesAbove(RigData rig, Affine[] world)
    {
        if (rig.Feet.Length == 0)
            return;
        Place(rig, rig.Legs, world);
        foreach (Foot foot in rig.Feet)
        {
            float low = MathF.Max(world[foot.Joint].At(foot.HeelX, foot.HeelY).Y, world[foot.Joint].At(foot.ToeX, foot.ToeY).Y) - foot.Depth;
            if (low <= 0)
                continue;
            float lean = world[rig.Joints[foot.Joint].Parent].Degrees * (MathF.PI / 180);
            if (MathF.Abs(lean) < 0.5f)
            {
                Turns[foot.Joint].X -= low * MathF.Sin(lean);
                Turns[foot.Joint].Y -= low * MathF.Cos(lean);
            }
        }
    }

    private void HoldOn(RigData rig, Animation animation, float frame, Affine[] world)
    {
        frame = Wrap(animation, frame);
        int i = KeyAt(animation.Keys, frame);
        Animation.Key key = animation.Keys[i];
        if (key.Holds.Length == 0)
            return;
        Animation.Key next = animation.Keys[i + 1];
        float k = next.Ease.Of((frame - key.Frame) / (next.Frame - key.Frame));
        foreach (Animation.Hold hold in key.Holds)
        {
            Place(rig, rig.All, world);
            float degrees = hold.Degrees0 + ((hold.Degrees1 - hold.Degrees0) * k);
            Reach(rig, world, hold.Hand, hold.On, hold.X0 + ((hold.X1 - hold.X0) * k), hold.Y0 + ((hold.Y1 - hold.Y0) * k), degrees, hold.Firm0 + ((hold.Firm1 - hold.Firm0) * k));
        }
    }

    /// <summary>Bends upper arm and forearm so that the hand lies on a point (and, if given, at an angle) of another joint.</summary>
    private void Reach(RigData rig, Affine[] world, int hand, int on, float x, float y, float degrees, float firm)
    {
        int fore = rig.Joints[hand].Parent;
        int upper = rig.Joints[fore].Parent;
        Affine body = world[rig.Joints[upper].Parent];
        float size = (body.A * body.D) - (body.B * body.C);
        (x, y) = world[on].At(x, y);
        x -= body.E;
        y -= body.F;
        (x, y) = (((body.D * x) - (body.C * y)) / size, ((body.A * y) - (body.B * x)) / size);
        ref Turn u = ref Turns[upper];
        ref Turn f = ref Turns[fore];
        ref Turn h = ref Turns[hand];
        x -= rig.Joints[upper].X + u.X;
        y -= rig.Joints[upper].Y + u.Y;
        float a = Length(rig.Joints[fore]);
        float b = Length(rig.Joints[hand]);
        float distance = MathF.Min(MathF.Sqrt((x * x) + (y * y)), a + b - 0.5f);
        float bend = PoseMath.Short(rig.Joints[fore].Rest + f.Degrees) < 0 ? 1 : -1;
        float upperTo = (MathF.Atan2(-x, y) * (180 / MathF.PI)) + (bend * Corner(b, a, distance));
        float foreTo = bend * (Corner(distance, a, b) - 180);
        float handTo = (float.IsNaN(degrees)
            ? rig.Joints[upper].Rest + u.Degrees + rig.Joints[fore].Rest + f.Degrees + rig.Joints[hand].Rest + h.Degrees
            : degrees + world[on].Degrees - body.Degrees) - upperTo - foreTo;
        u.Degrees += firm * PoseMath.Short(upperTo - rig.Joints[upper].Rest - u.Degrees);
        f.Degrees += firm * PoseMath.Short(foreTo - rig.Joints[fore].Rest - f.Degrees);
        h.Degrees += firm * PoseMath.Short(handTo - rig.Joints[hand].Rest - h.Degrees);
    }

    private static float Length(Joint joint) => MathF.Sqrt((joint.X * joint.X) + (joint.Y * joint.Y));

    /// <summary>The corner opposite to the first of three sides.</summary>
    private static float Corner(float opposite, float p, float q) =>
        MathF.Acos(Math.Clamp(((p * p) + (q * q) - (opposite * opposite)) / (2 * p * q), -1, 1)) * (180 / MathF.PI);
}
