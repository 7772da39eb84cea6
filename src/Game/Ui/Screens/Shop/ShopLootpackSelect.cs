using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>What is in a pack, and the button that buys it.</summary>
public partial class ShopLootpackSelect : VhoBehaviour
{
    private const float SPAM_PROTECTION = 0.5f;
    private const float HEIGHT = 931f;
    private const float HEIGHT_PER_SKIN = 37f;
    private const float CLOSED_Y = -18f;

    public ChestSpine spineChest;
    public Label textBanner;
    public List<PanelLootItem> panelLootItems = [];
    public ButtonUpgradeAnim buttonOpenPack;
    public GameButton buttonClose, buttonCloseCross;
    public float timer, targetTimer;
    public Node popupRect;

    public void InitStrings() => SetForSale(true);

    /// <summary>Where nothing is sold, the button says only that.</summary>
    public void SetForSale(bool isForSale)
    {
        buttonOpenPack.textDown.Text = isForSale ? LM.Get("UI_MERCHANT_SELECT_BUY") : "";
        buttonOpenPack.textUpDisabledOffset = isForSale ? 0f : CLOSED_Y;
    }

    public void SetPack(ShopPack pack)
    {
        spineChest.SetSkin(pack, true);
        spineChest.Open();
        textBanner.Text = pack.GetName();
        targetTimer = pack.spamProtection ? SPAM_PROTECTION : 0f;
    }

    /// <summary>Skins need more room than other rows.</summary>
    public void SetNumSkins(int numSkins) => popupRect.Height = HEIGHT + HEIGHT_PER_SKIN * numSkins;
}
