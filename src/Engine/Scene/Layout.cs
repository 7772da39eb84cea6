using System.Numerics;

namespace Engine.Scene;

/// <summary>Arranges the active children of a node. It can be switched off, then they stay where they are.</summary>
public abstract class Layout
{
    private bool enabled = true;

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            Owner?.ChildrenChanged();
        }
    }

    /// <summary>Free space at the edges: left, top, right, bottom.</summary>
    public Vector4 Padding { get; set; }

    internal Node? Owner { get; set; }

    internal abstract Vector2 Measure(Node node);

    internal abstract void Arrange(Node node);
}
