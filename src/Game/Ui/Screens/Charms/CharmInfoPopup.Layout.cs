/*
 * Lays out the popup for a single charm: the card on its stage, the bar of copies below, the
 * condition strip, the description, and the upgrade button with what belongs to it. The
 * constructor fills the fields that the rest of the class animates and writes to. The card is an
 * ordinary CharmCard, but its bar of copies is taken out of it and placed in the frame on its own.
 */
using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class CharmInfoPopup
{
    private const float WIDTH = 680f;
    private const float HEIGHT = 918f;
    private const float MIDDLE = WIDTH / 2f;

    // Where the gain stands on the button, or the reason why there is none.
    private const float ABOVE_BUTTON = 707f;
    /// <summary>
    /// Height of the middle of the upgrade button, and of the mark that takes its place.
    /// </summary>
    private const float BUTTON = 795f;

    /// <summary>
    /// Replaces the card's own bar size of 150 by 26.
    /// </summary>
    private static readonly Vector2 barSize = new(250f, 32f);

    public CharmInfoPopup()
    {
        buttonBack = Placing.Outside();
        var frame = new PopupFrame(WIDTH, HEIGHT, 400f);
        (header, buttonBackX) = (frame.Title, frame.CloseButton!);
        menuShowCurrency = new MenuShowCurrency();
        menuShowCurrency.Node.Size = new Vector2(198f, 58f);
        upgradeButton = new ButtonUpgradeAnim(320f, 118f, 42f, 30f) { iconUpType = ButtonUpgradeAnim.IconType.SCRAPS };
        universalTotalBonusWidget = new UniversalBonusUnitWidget("screens/widgets#plate-gain", new Vector2(158f, 54f));
        Image strip = new Image("screens/shop#note") { Size = new(540f, 52f), HitTarget = false }.FromTop(MIDDLE, 466f);
        strip.Add(
            (bolt = Placing.Decor("screens/rifts#bolt")).FromTop(32f, 26f),
            charmTriggerDesc = new Label("", TextStyles.Caption with { FontSize = 27f, Color = CharmCardInfo.conditionColor }) { Anchor = Anchor.Fill, OffsetMin = new(54f, 0f), OffsetMax = new(-12f, 0f), Align = Align.Left });
        Image mark = Placing.Decor("screens/widgets#mark-max");
        mark.Scale = new Vector3(1.5f);
        mark.Add(maxedText = new Label("", TextStyles.Price with { FontSize = 23f, Outline = Palette.LevelUpInk }) { Size = new(116f, 34f), Y = 2f });
        // Lies at the same spot as the upgrade button, so only one of the two should be active at
        // a time. The bonus and cannotUpgradeDesc share the line above in the same way.
        maxedTextParent = mark.FromTop(450f, BUTTON);
        // Arguments are evaluated from left to right, and LayOutStage has to come before
        // LayOutCopies, because it creates the charmCard whose bar LayOutCopies takes.
        frame.Add(
            LayOutStage(), LayOutCopies(), strip,
            charmDesc = new Label("", TextStyles.Sentence with { FontSize = 27f, Color = Palette.Description }) { Size = new(540f, 150f), Wraps = true, Align = Align.Top }.FromTop(MIDDLE, 584f),
            menuShowCurrency.Node.FromTop(156f, 790f),
            upgradeButton.Node.FromTop(450f, BUTTON),
            maxedTextParent,
            universalTotalBonusWidget.Node.FromTop(449f, ABOVE_BUTTON),
            cannotUpgradeDesc = new Label("", TextStyles.Sentence with { FontSize = 26f, Weight = FontWeight.Bold }) { Size = new(560f, 44f) }.FromTop(MIDDLE, ABOVE_BUTTON));
        // The frame comes last and so lies over the backdrop and the outer button.
        Node.Add(new Backdrop(), buttonBack.Node, frame);
    }

    // The card stands in the best light. What celebrates it counts in its own size.
    private Image LayOutStage()
    {
        Image stage = Placing.Decor("screens/shop#pack-stage").FromTop(MIDDLE, 215f);
        // The enlargement belongs to this holder and not to the card, so DoUpgradeAnim can scale
        // the card to 0.9 and back to 1 without losing it.
        Node place = new Node("Card") { Scale = new(1.12f) }.FromTop(296f, 158f);
        charmCard = new CharmCard();
        effectShine = new ShineLightAnimator { angle = 24f, travelDistance = 330f, startPosition = new(-70f, 150f) };
        // Clipped to 158 by 216, which keeps the streak of light 6 inside each edge of the card.
        effectShine.Node.Size = new Vector2(CharmCard.WIDTH - 12f, CharmCard.HEIGHT - 12f);
        effectShine.Node.Clips = true;
        effectShine.Node.Active = false;
        effectShine.Node.Add(effectShine.shineImage = Placing.Decor("screens/rifts#shine"));
        charmCard.Node.Add(effectShine.Node);
        // The glow lies behind the card, the burst in front of it.
        place.Add(
            effectGlow = new Image("screens/rifts#card-light") { Scale = new(1.2f), HitTarget = false, Active = false },
            charmCard.Node,
            effectParticle = new Figure("CharmBurst") { Active = false });
        stage.Add(place);
        return stage;
    }

    // Larger than below a hanging card.
    private Node LayOutCopies()
    {
        // Adding this node to the frame takes it out of the card, so it keeps still while the card
        // is scaled. ShowCopies still reaches it through the card's fields.
        Node copies = charmCard.levelProgresBarParent;
        copies.Active = true;
        // The card hangs the bar by its top edge; here its middle is what gets placed.
        copies.Pivot = new Vector2(0.5f, 0.5f);
        charmCard.levelProgresBar.scaled.Size = barSize;
        // Moves the figure along to the end of the longer bar: 250 / 2 - 14 = 111, instead of 68
        // on the card.
        charmCard.levelupSpineAnim.X = barSize.X / 2f - 14f;
        return copies.FromTop(MIDDLE, 408f);
    }
}
