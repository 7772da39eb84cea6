using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelBuyCharmFlashOffer
{
    private const float WIDTH = 680f;
    private const float HEIGHT = 632f;
    private const float CARD_Y = 434f;
    private const float POPUP_Y = -171f;

    public PanelBuyCharmFlashOffer()
    {
        buttonClose = Placing.Outside();
        var frame = new PopupFrame(WIDTH, HEIGHT, 400f) { Y = POPUP_Y };
        (popupParent, nameText, buttonCloseX) = (frame, frame.Title, frame.CloseButton!);
        menuShowCurrency = new MenuShowCurrency();
        menuShowCurrency.Node.Size = new Vector2(198f, 58f);
        buttonBuy = new ButtonUpgradeAnim(320f, 118f, 42f, 30f);
        var tilt = new Node("Stamp") { Rotation = 4f };
        tilt.Add(purchased = new Image("screens/shop#stamp") { Size = new(284f, 76f), HitTarget = false, Active = false });
        purchased.Add(purchasedText = new Label("", TextStyles.Price with { FontSize = 40f, Outline = null }) { Size = new(250f, 56f), Y = 2f });
        frame.Add(LayOutStage(), menuShowCurrency.Node.FromTop(156f, 490f), buttonBuy.Node.FromTop(450f, 492f), tilt.FromTop(450f, 492f));
        Node.Add(new Backdrop(), buttonClose.Node, frame, LayOutCard());
    }

    // The offer is a large postage stamp.
    private Image LayOutStage()
    {
        Image stage = Placing.Decor("screens/shop#pack-stage").FromTop(WIDTH / 2f, 215f);
        cardFront = new Image((Picture?)null) { Scale = new(1.95f), Rotation = 3f, HitTarget = false }.FromTop(296f, 158f);
        cardFront.Add(cardIcon = new Image((Picture?)null) { Size = new(82f), HitTarget = false });
        counterCardPositioner = cardFront;
        var count = new Image("screens/rifts#copies") { Size = new(124f, 64f), HitTarget = false };
        count.Add(dupplicateCount = new Label("", TextStyles.Price with { FontSize = 38f, Outline = Palette.LevelUpInk }) { Size = new(104f, 48f), Y = 2f });
        stage.Add(cardFront, count.FromTop(438f, 252f));
        return stage;
    }

    private Node LayOutCard()
    {
        charmOptionCard = new CharmOptionCard { Node = { Y = CARD_Y } };
        charmOptionCard.button.raycastTarget.Active = false;
        CharmCard card = charmOptionCard.charmCard;
        card.levelProgresBarParent.Active = card.barPaper.Active = true;
        card.background.Add(glowFirst = new Image("screens/rifts#running-lit") { Scale = new(1.3f), Y = 8f, HitTarget = false, Alpha = 0f });
        glowFirst.ToBack();
        card.Node.Add(glowSecond = new Image("screens/rifts#card-light") { HitTarget = false, Alpha = 0f });
        for (int i = 0; i < COPIES_SHOWN; i++)
        {
            var copy = new CharmCard { Node = { Active = false } };
            copy.levelParent.Active = false;
            counterCharmCards.Add(copy);
            card.Node.Parent!.Add(copy.Node);
            copy.Node.ToBack();
        }
        return charmOptionCard.Node;
    }
}
