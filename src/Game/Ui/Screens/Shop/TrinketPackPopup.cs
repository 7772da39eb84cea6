using Engine.Widgets;

namespace Ui;

/// <summary>A box with one trinket: opened if the player has one, else bought for either of two currencies.</summary>
public partial class TrinketPackPopup : VhoBehaviour
{
    private const float SWAY = 4f, SWAYS = 1.7f;

    public GameButton openButton, closeBgButton, closeCrossButton;
    public ButtonUpgradeAnim buyWithGemButton, buyWithAeonButton;
    public Label description, header, stockCountLabel, orLabel;
    public float buyButtonsXpos;

    private double time;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init() => buyButtonsXpos = buyWithGemButton.Node.X;

    public void InitStrings()
    {
        orLabel.Text = LM.Get("UI_OR");
        description.Text = LM.Get("UI_TRINKET_OPENING_DESC");
        header.Text = LM.Get("SHOP_PACK_TRINKET");
        openButton.text!.Text = LM.Get("UI_MERCHANT_SELECT_BUY");
        buyWithGemButton.textDown.Text = buyWithAeonButton.textDown.Text = LM.Get("UI_BUY");
    }

    // The tongs fish for the next trinket.
    public override void VhoUpdate(float dt)
    {
        time += dt;
        tongs.Rotation = SWAY * (float)Math.Sin(SWAYS * time);
    }

    public void SetOwned(int count)
    {
        bool isOwned = count > 0;
        stockCountLabel.Parent!.Active = openButton.Node.Active = isOwned;
        if (isOwned)
            stockCountLabel.Text = string.Format(LM.Get("UI_MERCHANT_ITEM_HOWMANY"), count);
    }

    /// <summary>Two prices stand side by side, one in the middle.</summary>
    public void SetPrices(bool hasGems, bool hasAeons)
    {
        buyWithGemButton.Node.Active = hasGems;
        buyWithAeonButton.Node.Active = orLabel.Active = hasAeons;
        buyWithGemButton.Node.X = hasAeons ? buyButtonsXpos : 0f;
        buyWithAeonButton.Node.X = -buyButtonsXpos;
    }
}
