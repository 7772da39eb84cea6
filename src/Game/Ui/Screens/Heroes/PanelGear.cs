using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>One piece of gear and what it does.</summary>
public partial class PanelGear : VhoBehaviour
{
    public Gear? gear;
    public ButtonUpgradeAnim buttonUpgrade;
    public Image imageIconBg, imageIcon;
    public Label textGearName, textBonus, textBonusPercent, textBonusNextPercent, notLootedDescription;
    public Node infoParent;
    public Picture[] spritesIconBg;
    public Node badgeMaxLevel;

    public void SetLooted() { }

    public void SetUnLooted() { }

    public void SetDetails(Gear gear, bool upgradable, double gearPrice, Picture? spriteGearIcon, UniversalTotalBonus universalTotalBonus) { }
}
