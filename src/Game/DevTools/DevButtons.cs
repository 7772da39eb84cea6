using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace DevTools;

/// <summary>The plain buttons of the developers' windows.</summary>
public static class DevButtons
{
    /// <summary>Hangs from the upper edge of its parent.</summary>
    public static Image Face(Color color, Button button, Vector2 at, Vector2 size, out Label text)
    {
        var face = new Image(Drawn.Button(color)) { Anchor = Anchor.Top, At = at, Size = size, Behaviours = { button } };
        face.Add(text = new Label("", TextStyles.Price with { FontSize = size.Y * 0.34f, Outline = Palette.Outline(color) }) { Y = size.Y * 0.05f, Size = size - new Vector2(20f, 20f) });
        return face;
    }
}
