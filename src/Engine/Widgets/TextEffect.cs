using Engine.Drawing;

namespace Engine.Widgets;

/// <summary>The outline or the shadow of a label.</summary>
public sealed class TextEffect
{
    public bool Enabled { get; set; }
    public Color Color { get; set; } = Color.Black;

    /// <summary>Width of the outline or drop of the shadow, as a share of the font size.</summary>
    public float Size { get; set; }
}
