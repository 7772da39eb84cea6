namespace Engine.Rigs;

/// <summary>A part of a figure that can leave it. Ask <see cref="RigData.FindPart"/> once, not in every frame.</summary>
public readonly record struct Part
{
    internal Part(int joint, ulong pictures) => (Joint, Pictures) = (joint, pictures);

    internal int Joint { get; }
    internal ulong Pictures { get; }
}
