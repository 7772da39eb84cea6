using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>What is in a pack, and the button that buys it.</summary>
public partial class ShopLootpackSelect : VhoBehaviour
{
    public ChestSpine spineChest;
    public Label textBanner;
    public List<PanelLootItem> panelLootItems = [];
    public ButtonUpgradeAnim buttonOpenPack;
    public GameButton buttonClose, buttonCloseCross;
    public float timer, targetTimer;
    public Node popupRect;

    public void InitStrings() { }

    public void SetPack(ShopPack pack) { }
}
