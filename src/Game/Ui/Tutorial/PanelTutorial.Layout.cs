using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelTutorial
{
    private const float OKAY_X = 195f;
    private const float OKAY_X_AT_RIGHT = 56f;

    public static readonly Color curtain = Color.FromHex("160A22").WithAlpha(0.6f);

    /// <summary>The fight goes on behind it, and casts shadows of its own.</summary>
    public static readonly Color curtainOverFight = curtain.WithAlpha(0.42f);

    public PanelTutorial()
    {
        spriteTutoCharGreenMan = Pictures.Get("screens/widgets#speaker-green-man");
        spriteTutoCharAlchemist = Pictures.Get("screens/widgets#speaker-alchemist");
        spriteTutoSerpent = Pictures.Get("screens/widgets#speaker-serpent");
        Node.Name = "Tutorial";
        rectTransform = new Node("Speaker") { At = new(DefaultXPosition, 0f) };
        rectTransform.Add(
            LayOutRingOffer(),
            messageParent = new Image("screens/widgets#speech-bubble") { Size = new(DefaultBgWidth, 178f), At = new(0f, -3f) },
            text = new Label("", TextStyles.Sentence with { FontSize = 28f, Weight = FontWeight.Bold }) { Size = new(DefaultTextWidth, 136f), Wraps = true, Align = Align.Left, LineSpacing = 1.1f },
            imageCharacter = Placing.Decor("screens/widgets#speaker-green-man"),
            LayOutOkay());
        Node.Add(
            imageBlackCurtain = new ColorBox(curtain)
            {
                // Over the edges of tall screens, too.
                Anchor = Anchor.Fill,
                SizeDelta = new(0f, 200f),
                Enabled = false,
                Children = { (imageSpotlight = Placing.Decor("screens/hud#spotlight")) },
            },
            rectTransform,
            imageArrow = Placing.Decor("screens/widgets#arrow"));
    }

    private Node LayOutRingOffer()
    {
        buttonRingOffer = new GameButton(Drawn.Button(Palette.Buy), 220f, 92f, TextStyles.Price) { Node = { At = new(0f, -150f) } };
        buttonRingOffer.Node.Add(ringOfferArea = new Node("Area") { At = new(0f, 172f), Size = new(300f, 276f) });
        imageRing = new Image("icons/rings#spriteTotemLightningSmall") { Size = new(150f, 150f), HitTarget = false };
        imageRingBg = new Node("RingOffer") { At = new(0f, -240f) };
        imageRingBg.Add(
            canvasGroupRingBg = new Node("Dome") { Children = { Placing.Decor("screens/widgets#ring-offer"), buttonRingOffer.Node } },
            canvasGroupRing = new Node("Ring") { Children = { imageRing } });
        return imageRingBg;
    }

    private Node LayOutOkay()
    {
        buttonOkay = new GameButton(Drawn.Button(Palette.Buy), 170f, 70f, TextStyles.Price with { FontSize = 28f });
        return imageOkayBg = new Node("Okay") { At = new(OKAY_X, -100f), Active = false, Children = { buttonOkay.Node } };
    }
}
