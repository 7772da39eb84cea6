/*
 * Switches a gear row between looted and not looted, and fills it from a Gear. SetDetails calls
 * SetLooted itself, so a caller needs only SetDetails or SetUnLooted. The looted look and the
 * button's interactable flag are written on every call, but texts and pictures only while
 * UiManager.stateJustChanged is set.
 */
using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>One piece of gear and what it does.</summary>
public partial class PanelGear : VhoBehaviour
{
    private static readonly Color missingIcon = new(1f, 1f, 1f, 0.35f);

    public Gear? gear;
    public ButtonUpgradeAnim buttonUpgrade;
    public Image imageIconBg, imageIcon;

    /// <summary>Two lines each: the bonus for everybody and the skill.</summary>
    public Label textBonus, textBonusPercent, textBonusNextPercent;

    public Label textGearName, notLootedDescription;
    public Node infoParent;

    /// <summary>By rarity.</summary>
    public Picture[] spritesIconBg;

    public Node badgeMaxLevel;

    public void SetLooted()
    {
        // Leaves the upgrade button and the badge as they are; SetDetails chooses between them by
        // level.
        notLootedDescription.Active = missingFrame.Active = false;
        infoParent.Active = true;
        imageIcon.Color = Color.White;
    }

    public void SetUnLooted()
    {
        notLootedDescription.Active = missingFrame.Active = true;
        // The button and the badge lie outside infoParent, so hiding that node alone would leave
        // them visible.
        infoParent.Active = buttonUpgrade.Node.Active = badgeMaxLevel.Active = false;
        imageIcon.Color = missingIcon;
    }

    public void SetDetails(Gear gear, bool upgradable, string gearPrice, Picture? spriteGearIcon, UniversalTotalBonus universalTotalBonus)
    {
        SetLooted();
        this.gear = gear;
        bool isMax = gear.IsMaxLevel();
        // Stands before the early return, so the button follows upgradable even when no text is
        // rebuilt.
        buttonUpgrade.gameButton.interactable = upgradable;
        if (!UiManager.stateJustChanged)
            return;
        textGearName.Text = LM.Get(gear.data.nameKey).ToUpper(LM.culture);
        textGearName.Color = UiManager.colorHeroLevels[gear.level];
        textBonus.Text = gear.UniversalBonusString() + "\n" + gear.SkillBonusString();
        textBonusPercent.Text = gear.UniversalBonusPercentString(universalTotalBonus, 0) + "\n" + gear.SkillBonusPercentString(0);
        textBonusNextPercent.Text = gear.UniversalBonusPercentString(universalTotalBonus, 1) + "\n" + gear.SkillBonusPercentString(1);
        badgeMaxLevel.Active = isMax;
        // The button and the badge share one place in the row, so exactly one of them is shown; at
        // the highest level there is no next value either.
        textBonusNextPercent.Active = buttonUpgrade.Node.Active = !isMax;
        imageIconBg.Picture = spritesIconBg[gear.level];
        imageIcon.Picture = spriteGearIcon;
        buttonUpgrade.textUp.Text = gearPrice;
    }
}
