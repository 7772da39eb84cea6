using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Some copies of one charm, for a short time.</summary>
public class FlashOfferWidget : VhoBehaviour
{
    private static readonly Picture cannot = Pictures.Get("screens/widgets#button-off");

    public Image offerImage, charmOfferIcon;
    public Label textName, textPurchased, textDupplicateCount;
    public ButtonUpgradeAnim button;
    public Node buttonParent;

    private readonly Image count, stamp;
    private Shown<(FlashOffer, bool, double, int)> shown;

    public FlashOfferWidget()
    {
        Node.Name = "FlashOffer";
        Node.Size = new Vector2(160f, 214f);
        button = new ButtonUpgradeAnim(144f, 58f, 26f, 26f)
        {
            spriteNormal = UiData.inst.shopBlueButton,
            spriteUpgrade = UiData.inst.shopBlueButton,
            spriteNotInteractable = cannot,
            textDownEnabledColor = Color.White,
            textOutlineColor = Palette.Outline(Palette.Info),
        };
        button.textDown.Parent!.Y = 5f;
        buttonParent = new Node("Buy") { Size = new(144f, 58f) }.FromTop(80f, 168f);
        buttonParent.Add(button.Node);
        count = new Image("screens/widgets#panel-inset") { Size = new(52f, 32f), HitTarget = false }.FromTop(116f, 92f);
        count.Add(textDupplicateCount = new Label("", TextStyles.Tab with { FontSize = 20f }) { Size = new(46f, 28f) });
        stamp = new Image("screens/shop#stamp") { Size = new(146f, 40f), Rotation = 9f, HitTarget = false }.FromTop(80f, 166f);
        stamp.Add(textPurchased = new Label("", TextStyles.Price with { FontSize = 23f, Outline = null }) { Size = new(130f, 32f), Y = 1f });
        Node.Add(
            offerImage = new Image((Picture?)null) { Size = new(100f, 120f), HitTarget = false }.FromTop(80f, 54f),
            charmOfferIcon = new Image((Picture?)null) { Size = new(62f, 62f), HitTarget = false }.FromTop(80f, 54f),
            count,
            textName = new Label("", TextStyles.Caption) { Size = new(156f, 24f) }.FromTop(80f, 125f),
            buttonParent,
            stamp);
    }

    public void SetOffer(FlashOffer flashOffer, UiManager manager, CurrencyType currencyRequired, double cost, int numDuplicates)
    {
        bool isBought = flashOffer.isBought;
        bool canAfford = manager.sim.CanCurrencyAfford(currencyRequired, cost);
        button.isLevelUp = button.textCantAffordColorChangeManual = !isBought && !canAfford;
        if (!shown.Changes((flashOffer, isBought, cost, numDuplicates)))
            return;
        stamp.Active = isBought;
        buttonParent.Active = !isBought;
        textDupplicateCount.Text = "x" + (isBought ? flashOffer.boughtAmount : numDuplicates);
        if (!isBought)
        {
            button.iconDownType = ButtonUpgradeAnim.GetIconTypeFromCurrency(currencyRequired);
            button.textDown.Text = GameMath.GetDoubleString(cost);
        }
        bool isCharm = flashOffer.type == FlashOffer.Type.CHARM;
        count.Active = charmOfferIcon.Active = textName.Active = isCharm;
        if (!isCharm)
        {
            offerImage.Picture = UiData.inst.spriteUnlockScraps;
            return;
        }
        CharmEffectData charm = manager.sim.allCharmEffects[flashOffer.charmId];
        offerImage.Picture = UiManager.GetCharmCardFlashOffer(charm.baseData.charmType);
        charmOfferIcon.Picture = manager.spritesCharmEffectIcon[flashOffer.charmId];
        textName.Text = charm.GetName();
    }
}
