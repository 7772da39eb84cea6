using SkiaSharp;

namespace Engine.Rigs;

/// <summary>What all figures of one kind share: joints, looks and animations. Ask <see cref="Rigs.Get"/> for it.</summary>
public sealed class RigData
{
    internal RigData(string name, Joint[] joints, Skin[] skins, Animation[] animations)
    {
        Name = name;
        Joints = joints;
        Skins = skins;
        Animations = animations;
        All = [.. Enumerable.Range(0, joints.Length)];
        Steps = new int[joints.Length];
        Steps.AsSpan().Fill(-1);
    }

    public string Name { get; }
    public IReadOnlyList<Skin> AllSkins => Skins;
    public IReadOnlyList<Animation> AllAnimations => Animations;

    internal Joint[] Joints { get; }
    internal Skin[] Skins { get; }
    internal Animation[] Animations { get; }

    /// <summary>Art units for one canvas unit.</summary>
    internal float Units { get; init; } = 1;

    /// <summary>Width of the contact shadow in art units; 0 for what does not stand.</summary>
    internal float Shadow { get; init; }

    internal int Body { get; init; } = Joint.ROOT;
    internal float Squash { get; init; }
    internal Late[] Late { get; init; } = [];
    internal Foot[] Feet { get; init; } = [];
    internal Tip? Tip { get; init; }

    /// <summary>Pose and face of a blow received; none where the figure does not flinch.</summary>
    internal Turn[]? Hurt { get; init; }
    internal ulong HurtFace { get; init; }

    /// <summary>The breath of somebody who lies down.</summary>
    internal Turn[]? Doze { get; init; }

    /// <summary>Faces that the one of a blow takes the place of.</summary>
    internal ulong HurtRivals { get; private set; }

    /// <summary>All joints, and below those that one question needs: always parents first.</summary>
    internal int[] All { get; }

    /// <summary>Joints whose way through the last frames moves the late ones.</summary>
    internal int[] Traced { get; private set; } = [];

    /// <summary>Feet and what they hang on.</summary>
    internal int[] Legs { get; private set; } = [];

    /// <summary>The weapon and what holds it.</summary>
    internal int[] Blade { get; private set; } = [];

    /// <summary>By joint: its place in <see cref="Feet"/> if it steps, or -1.</summary>
    internal int[] Steps { get; }

    internal bool IsMissing { get; init; }

    /// <summary>The animation of exactly that name, or none, which is noted in <see cref="Rigs.Missing"/>.</summary>
    public Animation? FindAnimation(string name)
    {
        foreach (Animation animation in Animations)
        {
            if (animation.Name == name)
                return animation;
        }

        Rigs.Miss($"{Name}: {name}");
        return IsMissing ? Animations[0] : null;
    }

    /// <summary>Where the end of the weapon is when a blow lands, or the body of who has none, in canvas units from the feet.</summary>
    public SKPoint ReachOf(Animation blow)
    {
        if (blow.Reach is not { } reach)
        {
            Pose pose = Pose.Shared;
            var world = new Affine[Joints.Length];
            pose.Key(this, blow, blow.Hit, All, pose.Turns);
            pose.Place(this, All, world);
            (float x, float y) = Tip is { } tip ? world[tip.Joint].At(tip.X, tip.Y) : (world[Body].E, world[Body].F);
            blow.Reach = reach = new SKPoint(x / Units, y / Units);
        }

        return reach;
    }

    /// <summary>Position of the skin of exactly that name, or -1.</summary>
    public int FindSkin(string name) => Array.FindIndex(Skins, s => s.Name == name);

    /// <summary>The part of exactly that name, with all that looks and poses put in its place.</summary>
    public Part FindPart(string name)
    {
        int joint = Math.Max(0, FindJoint(name));
        ulong pictures = 0;
        for (int j = 2; j < Joints.Length; j++)
        {
            if (Joints[j].Slot == joint)
                pictures |= 1ul << (j - 2);
        }

        return new Part(joint, pictures);
    }

    /// <summary>Works out what follows from the rest.</summary>
    internal RigData Complete()
    {
        Traced = WithParents(Late.Select(l => Joints[l.Joint].Parent).Append(Body));
        Legs = WithParents(Feet.Select(f => f.Joint));
        Blade = Tip is { } tip ? WithParents([tip.Joint]) : [];
        for (int i = 0; i < Feet.Length; i++)
        {
            if (Joints[Feet[i].Joint].Parent == Joint.ROOT)
                Steps[Feet[i].Joint] = i;
        }

        for (int j = 2; j < Joints.Length; j++)
        {
            for (int face = 2; face < Joints.Length; face++)
            {
                if ((HurtFace >> (face - 2) & 1) != 0 && j != face && Joints[j].Slot == Joints[face].Slot && Joints[j].Slot != j)
                    HurtRivals |= 1ul << (j - 2);
            }
        }

        return this;
    }

    private int[] WithParents(IEnumerable<int> joints)
    {
        var all = new SortedSet<int> { Joint.GROUND, Joint.ROOT };
        foreach (int joint in joints)
        {
            for (int j = joint; j != Joint.GROUND; j = Joints[j].Parent)
                all.Add(j);
        }

        return [.. all];
    }

    internal int FindJoint(string name) => Array.FindIndex(Joints, j => j.Name == name);
}
