using Engine.Drawing;

namespace Engine.Rigs;

/// <summary>One look of a figure: what is drawn at each joint, and in which order.</summary>
public sealed class Skin
{
    private Picture?[]? pictures;

    internal Skin(string name, string[] art, Place[] places, byte[] order, ulong visible)
    {
        Name = name;
        Art = art;
        Places = places;
        Order = order;
        Visible = visible;
    }

    public string Name { get; }

    /// <summary>Picture names by joint; empty where this look has nothing.</summary>
    internal string[] Art { get; }

    /// <summary>Pivots and rest angles by joint.</summary>
    internal Place[] Places { get; }

    /// <summary>Joints from the furthest to the nearest.</summary>
    internal byte[] Order { get; }

    /// <summary>Joints that are drawn while no pose says otherwise.</summary>
    internal ulong Visible { get; }

    internal Picture?[] Pictures => pictures ??= [.. Art.Select(a => a.Length == 0 ? null : Drawing.Pictures.Get(a))];

    internal readonly record struct Place(float X, float Y, float Rest);
}
