namespace Engine.Drawing;

/// <summary>What a text's form depends on, besides its letters.</summary>
/// <param name="MinFontSize">Down to this size the text shrinks until it fits; the same as the font size where it must not.</param>
/// <param name="Width">The room it has, or 0 for any.</param>
/// <param name="Height">The same; only looked at where the text shrinks.</param>
/// <param name="Align">0 for left, 0.5 for the middle, 1 for right.</param>
public readonly record struct TextShape(
    FontWeight Weight, float FontSize, float MinFontSize = float.MaxValue, float Width = 0, float Height = 0,
    bool Wraps = false, float Align = 0, float LineSpacing = 1);
