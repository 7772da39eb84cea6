namespace Ui;

// Tiles that the shop does not show yet.
public partial class PanelShop
{
    public ShopItem? panelTrinket, panelMineScrap;
    public ShopItem[]? shopCharmPacks;
}
