/*
 * Turns one RigData into a flat run of binary values and builds it again from them. Nothing in the
 * stream names a field, so each read must match its write in order and width; a change on one side
 * needs the same change on the other. Lists start with a count, poses hold a sparse set of joints,
 * and optional values have a mark for absence. What can be derived from the rest is not stored:
 * Read ends with Complete, which works it out.
 */
namespace Engine.Rigs;

/// <summary>The stored form of compiled figures. Writer and reader stand side by side; the file never outlives a build.</summary>
internal static class RigFormat
{
    /// <summary>
    /// Joint numbers shrink to one byte throughout; the ulong picture masks, with bits for joints 2
    /// to 65, need far fewer than 256.
    /// </summary>
    public static void Write(BinaryWriter to, RigData rig)
    {
        to.Write(rig.Name);
        to.Write(rig.Units);
        to.Write(rig.Shadow);
        to.Write(rig.Squash);
        to.Write((byte)rig.Body);
        Write(to, rig.Joints, j =>
        {
            to.Write(j.Name);
            to.Write((byte)j.Parent);
            to.Write((byte)j.Slot);
            to.Write((byte)j.Depth);
            to.Write(j.Hidden);
            Write(to, j.X, j.Y, j.Rest);
        });
        Write(to, rig.Late, l =>
        {
            to.Write((byte)l.Joint);
            Write(to, l.Gain, l.Limit, l.Hop, l.CentreX, l.CentreY);
        });
        Write(to, rig.Feet, f =>
        {
            to.Write((byte)f.Joint);
            Write(to, f.HeelX, f.HeelY, f.ToeX, f.ToeY, f.Depth);
        });
        // The flag tells the reader whether a joint byte and four floats follow or the next value
        // is already the pose of Hurt.
        to.Write(rig.Tip != null);
        if (rig.Tip is { } tip)
        {
            to.Write((byte)tip.Joint);
            Write(to, tip.InnerX, tip.InnerY, tip.X, tip.Y);
        }

        WritePose(to, rig.Hurt);
        to.Write(rig.HurtFace);
        WritePose(to, rig.Doze);
        Write(to, rig.Skins, s =>
        {
            to.Write(s.Name);
            // The overload of to.Write follows the element type: strings here, single bytes for
            // Order. Another element type would change the stored width without an error, so the
            // reader must change with it.
            Write(to, s.Art, to.Write);
            Write(to, s.Places, p => Write(to, p.X, p.Y, p.Rest));
            Write(to, s.Order, to.Write);
            to.Write(s.Visible);
        });
        Write(to, rig.Animations, a => Write(to, a, rig));
    }

    /// <summary>
    /// Expects the stream at the start of a figure and leaves it just behind, where Rigs.Open reads
    /// the next. Joints come early because their number sizes each pose read later.
    /// </summary>
    public static RigData Read(BinaryReader from)
    {
        string name = from.ReadString();
        float units = from.ReadSingle();
        float shadow = from.ReadSingle();
        float squash = from.ReadSingle();
        int body = from.ReadByte();
        // Initializers and arguments run in the order they are written, and that order is the
        // file's. Swapping two lines here still compiles but swaps their values.
        Joint[] joints = Read(from, () => new Joint
        {
            Name = from.ReadString(),
            Parent = from.ReadByte(),
            Slot = from.ReadByte(),
            Depth = from.ReadByte(),
            Hidden = from.ReadBoolean(),
            X = from.ReadSingle(),
            Y = from.ReadSingle(),
            Rest = from.ReadSingle(),
        });
        Late[] late = Read(from, () => new Late(from.ReadByte(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle()));
        Foot[] feet = Read(from, () => new Foot(from.ReadByte(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle()));
        Tip? tip = from.ReadBoolean() ? new Tip(from.ReadByte(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle()) : null;
        Turn[]? hurt = ReadPose(from, joints.Length);
        ulong hurtFace = from.ReadUInt64();
        Turn[]? doze = ReadPose(from, joints.Length);
        Skin[] skins = Read(from, () => new Skin(
            from.ReadString(),
            Read(from, from.ReadString),
            Read(from, () => new Skin.Place(from.ReadSingle(), from.ReadSingle(), from.ReadSingle())),
            Read(from, from.ReadByte),
            from.ReadUInt64()));
        // An animation may name a later one as its After, so the links wait as indices until the
        // whole array exists. Each ReadAnimation adds exactly one, which keeps both lists in step:
        // indices -1 and 0 give the first none and the second the first.
        var after = new List<int>();
        Animation[] animations = Read(from, () => ReadAnimation(from, joints.Length, after));
        for (int i = 0; i < animations.Length; i++)
            animations[i].After = after[i] < 0 ? null : animations[after[i]];
        // The initializer is finished before Complete runs, which needs Late, Feet, Tip, Body and
        // HurtFace already set.
        return new RigData(name, joints, skins, animations)
        {
            Units = units,
            Shadow = shadow,
            Squash = squash,
            Body = body,
            Late = late,
            Feet = feet,
            Tip = tip,
            Hurt = hurt,
            HurtFace = hurtFace,
            Doze = doze,
        }.Complete();
    }

    private static void Write(BinaryWriter to, Animation a, RigData rig)
    {
        to.Write(a.Name);
        Write(to, a.Length, a.Hit);
        to.Write(a.Loop);
        // Stored as a position in the figure's own animations, as a signed int so that -1 can
        // stand for none.
        to.Write(a.After == null ? -1 : Array.IndexOf(rig.Animations, a.After));
        Write(to, a.Keys, k =>
        {
            to.Write(k.Frame);
            to.Write((byte)k.Ease);
            // A key must have a pose: a null would be stored as such, and the reader passes it on
            // unchecked.
            WritePose(to, k.Turns);
            to.Write(k.Swap);
            to.Write(k.Show);
            to.Write(k.Hide);
            Write(to, k.Holds, h =>
            {
                to.Write((byte)h.Hand);
                to.Write((byte)h.On);
                Write(to, h.X0, h.Y0, h.Degrees0, h.X1, h.Y1, h.Degrees1, h.Firm0, h.Firm1);
            });
        });
        Write(to, a.Spans, s =>
        {
            Write(to, s.From, s.To);
            to.Write((byte)s.Kind);
            to.Write((byte)s.Joint);
        });
        Write(to, a.Shakes, s =>
        {
            Write(to, s.From, s.To, s.Degrees);
            to.Write((byte)s.Joint);
        });
        // Spin and swing have neither flag nor count; they take 25 bytes in every animation, used
        // or not.
        Write(to, a.Spinning.From, a.Spinning.To, a.Spinning.Turns);
        to.Write((byte)a.Spinning.Ease);
        Write(to, a.Trail.From, a.Trail.To, a.Trail.Frames);
    }

    private static Animation ReadAnimation(BinaryReader from, int joints, List<int> after)
    {
        string name = from.ReadString();
        float length = from.ReadSingle();
        float hit = from.ReadSingle();
        bool loop = from.ReadBoolean();
        after.Add(from.ReadInt32());
        return new Animation(name, length)
        {
            Hit = hit,
            Loop = loop,
            Keys = Read(from, () => new Animation.Key(
                from.ReadSingle(), (KeyEase)from.ReadByte(), ReadPose(from, joints)!, from.ReadUInt64(), from.ReadUInt64(), from.ReadUInt64(),
                Read(from, () => new Animation.Hold(
                    from.ReadByte(), from.ReadByte(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle(),
                    from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle())))),
            Spans = Read(from, () => new Animation.Span(from.ReadSingle(), from.ReadSingle(), (Animation.SpanKind)from.ReadByte(), from.ReadByte())),
            Shakes = Read(from, () =>
            {
                (float start, float end, float degrees) = (from.ReadSingle(), from.ReadSingle(), from.ReadSingle());
                // The file has the joint after the three floats but the constructor takes it
                // before the degrees, so the floats are read first.
                return new Animation.Shake(start, end, from.ReadByte(), degrees);
            }),
            Spinning = new Animation.Spin(from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), (KeyEase)from.ReadByte()),
            Trail = new Animation.Swing(from.ReadSingle(), from.ReadSingle(), from.ReadSingle()),
        };
    }

    /// <summary>Only the joints that are turned.</summary>
    private static void WritePose(BinaryWriter to, Turn[]? pose)
    {
        // 255 in place of the count means no pose at all, unlike 0, a pose with all joints at
        // rest. A pose can therefore list at most 254 turned joints.
        if (pose == null)
        {
            to.Write(byte.MaxValue);
            return;
        }

        // With one of three joints turned, this stores 26 bytes: the count, the joint and six
        // floats.
        int[] turned = [.. Enumerable.Range(0, pose.Length).Where(i => !pose[i].Equals(Turn.Rest))];
        to.Write((byte)turned.Length);
        foreach (int i in turned)
        {
            to.Write((byte)i);
            Write(to, pose[i].Degrees, pose[i].X, pose[i].Y, pose[i].ScaleX, pose[i].ScaleY, pose[i].Alpha);
        }
    }

    private static Turn[]? ReadPose(BinaryReader from, int joints)
    {
        int turned = from.ReadByte();
        if (turned == byte.MaxValue)
            return null;
        var pose = new Turn[joints];
        // Joints left out by WritePose were at rest, so they must start as Turn.Rest rather than
        // as a default Turn.
        pose.AsSpan().Fill(Turn.Rest);
        for (; turned > 0; turned--)
        {
            // The index is evaluated before the right side, so the joint byte is read ahead of its
            // six floats, as written.
            pose[from.ReadByte()] = new Turn
            {
                Degrees = from.ReadSingle(),
                X = from.ReadSingle(),
                Y = from.ReadSingle(),
                ScaleX = from.ReadSingle(),
                ScaleY = from.ReadSingle(),
                Alpha = from.ReadSingle(),
            };
        }

        return pose;
    }

    /// <summary>
    /// Writes no count, so the reader has to know how many floats follow.
    /// </summary>
    private static void Write(BinaryWriter to, params ReadOnlySpan<float> numbers)
    {
        foreach (float number in numbers)
            to.Write(number);
    }

    private static void Write<T>(BinaryWriter to, T[] list, Action<T> write)
    {
        // The count has 16 bits, so a list may hold up to 65,535 items; an empty one is just these
        // two bytes.
        to.Write((ushort)list.Length);
        foreach (T item in list)
            write(item);
    }

    /// <summary>
    /// The callback must consume exactly what the writer's callback wrote for one item, nested
    /// lists included, or everything behind it shifts.
    /// </summary>
    private static T[] Read<T>(BinaryReader from, Func<T> read)
    {
        var list = new T[from.ReadUInt16()];
        for (int i = 0; i < list.Length; i++)
            list[i] = read();
        return list;
    }
}
