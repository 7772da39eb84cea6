namespace Engine.Drawing;

/// <summary>Colours of a text. A clear outline or shadow is none.</summary>
/// <param name="OutlineWidth">The whole stroke behind the letters; half of it shows.</param>
/// <param name="ShadowDrop">How far the shadow, a copy of the outline, lies below.</param>
public readonly record struct TextColors(Color Text, Color Outline = default, float OutlineWidth = 0, Color Shadow = default, float ShadowDrop = 0);
