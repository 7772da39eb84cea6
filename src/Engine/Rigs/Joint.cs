namespace Engine.Rigs;

/// <summary>One movable part of a figure. Joints 0 and 1 are the ground and the root; parents come before their children.</summary>
internal sealed record Joint
{
    public const int GROUND = 0;
    public const int ROOT = 1;

    public required string Name { get; init; }
    public int Parent { get; init; } = GROUND;

    /// <summary>The joint whose place and turns this one takes while it is swapped in; itself otherwise.</summary>
    public int Slot { get; init; }

    /// <summary>Joints between this one and the body: they start one after another.</summary>
    public int Depth { get; init; }

    public bool Hidden { get; init; }
    public float X { get; init; }
    public float Y { get; init; }
    public float Rest { get; init; }
}

/// <summary>A joint that follows late and swings past: ears, scarves, hats.</summary>
internal readonly record struct Late(int Joint, float Gain, float Limit, float Hop, float CentreX, float CentreY);

/// <summary>A sole: heel and toe in the joint's own units, and how deep they may sink.</summary>
internal readonly record struct Foot(int Joint, float HeelX, float HeelY, float ToeX, float ToeY, float Depth);

/// <summary>The edge of the weapon that leaves a trail: from the inner to the outer point.</summary>
internal readonly record struct Tip(int Joint, float InnerX, float InnerY, float X, float Y);
