using Engine.Drawing;

namespace Engine.Widgets;

/// <summary>How a label looks. Change one with <c>style with { FontSize = 40 }</c>.</summary>
public record TextStyle(float FontSize, FontWeight Weight, Color Color)
{
    /// <summary>Colour of the outline and the shadow below it; none on paper.</summary>
    public Color? Outline { get; init; }

    /// <summary>The outline's whole width as a share of the font size.</summary>
    public float OutlineWidth { get; init; } = 0.22f;
}
