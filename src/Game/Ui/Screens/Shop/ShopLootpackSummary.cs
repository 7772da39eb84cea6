using Engine.Widgets;

namespace Ui;

/// <summary>Everything that came out of a chest.</summary>
public partial class ShopLootpackSummary : VhoBehaviour
{
    public Label textBanner;
    public List<PanelLootItem> panelLootItems = [], panelLootItemsBig = [];
    public GameButton buttonDone;
    public float timer;

    public void InitStrings() { }

    public void SetPack(ShopPack pack) { }
}
