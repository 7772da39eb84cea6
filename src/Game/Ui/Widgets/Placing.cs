using Engine.Drawing;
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

    /// <summary>Puts the picture's own 0,0 on the point instead of its middle.</summary>
    public static Image PivotFromTop(this Image image, float x, float y)
    {
        SkiaSharp.SKRect box = image.Picture!.Box;
        return image.FromTop(x + box.MidX * image.Scale.X, y + box.MidY * image.Scale.Y);
    }

    /// <summary>A picture that only decorates: taps go through it.</summary>
    public static Image Decor(string picture) => new(picture) { HitTarget = false };

    /// <summary>How large a picture looks: some leave much room around what they show.</summary>
    public static Vector2 SeenSize(this Picture picture) => Vector2.Min(new(picture.Width, picture.Height), new(picture.Bounds.Width, picture.Bounds.Height));

    /// <summary>All that lies around a popup: a tap there closes it.</summary>
    public static GameButton Outside()
    {
        var outside = new Image((Picture?)null) { Anchor = Anchor.Fill };
        var button = new GameButton { raycastTarget = outside, deltaScaleOnDown = 0f };
        outside.Behaviours.Add(button);
        return button;
    }

    /// <summary>A round blue button that explains something.</summary>
    public static GameButton InfoButton()
    {
        var button = new GameButton("screens/widgets#button-info");
        button.Node.Add(new Label("i", TextStyles.Value with { FontSize = 36f, Color = Color.White }) { Y = 2f });
        return button;
    }

    /// <summary>The button that goes on.</summary>
    public static GameButton GreenButton(float width, float height, float fontSize) => PalingButton(Palette.Buy, width, height, fontSize);

    /// <summary>A button that turns pale while it cannot be pressed.</summary>
    public static GameButton PalingButton(Color face, float width, float height, float fontSize) =>
        new(Drawn.Button(face), width, height, TextStyles.Price with { FontSize = fontSize, Outline = Palette.Outline(face) })
        {
            spriteNotInteractable = Drawn.Button(Palette.Cannot),
            allowColorChangeInteractable = false,
            allowColorChangeText = true,
            colorTextInteractable = Color.White,
            colorTextNotInteractable = Palette.CannotText,
            allowColorChangeTextEffectInteractable = true,
            colorTextEffectInteractable = Palette.Outline(face),
            colorTextEffectNotInteractable = Palette.Cannot,
        };

    /// <summary>The blue button that makes room for somebody or something new.</summary>
    public static ButtonUpgradeAnim NewcomerButton(ButtonUpgradeAnim.IconType price, float width, float height, float fontSizeUp, float fontSizeDown) =>
        new(width, height, fontSizeUp, fontSizeDown)
        {
            iconUpType = price,
            spriteNormal = Pictures.Get("screens/widgets#button-new"),
            spriteUpgrade = Pictures.Get("screens/widgets#button-new"),
            textDownEnabledColor = Color.FromHex("E8FBFF"),
            textOutlineColor = Palette.InfoInk,
        };

    /// <summary>Stands where a button would, when nothing is left to buy.</summary>
    public static Image MaxMark()
    {
        Image mark = Decor("screens/widgets#mark-max");
        mark.Add(new Label("MAX", TextStyles.Price with { FontSize = 34f, Outline = Palette.LevelUpInk }) { Y = 1f });
        return mark;
    }
}
