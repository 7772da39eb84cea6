using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Short ways to say where a part of a screen stands.</summary>
internal static class Placing
{
    /// <summary>Centre, counted from the parent's upper left corner as in a drawing: x right, y down.</summary>
    public static T FromTop<T>(this T node, float x, float y) where T : Node
    {
        node.Anchor = Anchor.TopLeft;
        node.At = new Vector2(x, -y);
        return node;
    }

    /// <summary>Centre, counted from the parent's lower left corner, y up.</summary>
    public static T FromBottom<T>(this T node, float x, float y) where T : Node
    {
        node.Anchor = Anchor.BottomLeft;
        node.At = new Vector2(x, y);
        return node;
    }

    /// <summary>A picture that only decorates: taps go through it.</summary>
    public static Image Decor(string picture) => new(picture) { HitTarget = false };

    /// <summary>A round blue button that explains something.</summary>
    public static GameButton InfoButton()
    {
        var button = new GameButton("screens/widgets#button-info");
        button.Node.Add(new Label("i", TextStyles.Value with { FontSize = 36f, Color = Engine.Drawing.Color.White }) { Y = 2f });
        return button;
    }

    /// <summary>Stands where a button would, when nothing is left to buy.</summary>
    public static Image MaxMark()
    {
        Image mark = Decor("screens/widgets#mark-max");
        mark.Add(new Label("MAX", TextStyles.Price with { FontSize = 34f, Outline = Engine.Drawing.Color.FromHex("7A2E1A") }) { Y = 1f });
        return mark;
    }
}
