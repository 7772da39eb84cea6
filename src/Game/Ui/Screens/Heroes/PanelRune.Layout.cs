using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

public partial class PanelRune
{
    public const float HEIGHT = 124f;

    public PanelRune()
    {
        var row = new Image("screens/widgets#panel-paper") { Size = new(788f, HEIGHT) };
        row.Behaviours.Add(this);
        spriteIconBgFull = Pictures.Get("icons/runes#frame-rune");
        spriteIconBgEmpty = Pictures.Get("icons/runes#frame-rune-missing");
        TextStyle caption = TextStyles.Price with { FontSize = 25f, Outline = Palette.BuyInk };
        buttonUse = new GameButton(Pictures.Get("screens/widgets#button-go"), 172f, 72f, caption)
        {
            spriteNotInteractable = Pictures.Get("screens/widgets#button-off"),
            allowColorChangeInteractable = false,
            allowColorChangeText = true,
            colorTextInteractable = Color.White,
            colorTextNotInteractable = Color.FromHex("E8DCD0"),
            allowColorChangeTextEffectInteractable = true,
            colorTextEffectInteractable = Palette.BuyInk,
            colorTextEffectNotInteractable = Palette.CannotText,
        };
        buttonRemove = new GameButton(Pictures.Get("screens/widgets#button-plain"), 172f, 72f, caption with { Outline = null, Color = Palette.Text });
        row.Add(
            (imageIconBg = new Image(spriteIconBgFull) { Size = new(92f, 92f), HitTarget = false }).FromTop(66f, 58f),
            (imageIcon = new Image((Picture?)null) { Size = new(72f, 72f), HitTarget = false }).FromTop(66f, 58f),
            (textName = new Label("", TextStyles.Title with { FontSize = 27f }) { Size = new(450f, 34f), Align = Align.Left }).FromTop(353f, 29f),
            (textDesc = new Label("", TextStyles.Sentence with { FontSize = 20f, Color = Palette.Description }) { Size = new(450f, 62f), Align = Align.TopLeft, Wraps = true }).FromTop(353f, 79f),
            (textBlank = new Label("", TextStyles.Title with { FontSize = 27f, Color = Palette.Caption }) { Size = new(600f, 34f), Align = Align.Left }).FromTop(428f, 58f),
            buttonUse.Node.FromTop(686f, 58f),
            buttonRemove.Node.FromTop(686f, 58f));
    }
}
