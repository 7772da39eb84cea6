using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>A row for one thing in a pack.</summary>
public partial class PanelLootItem : VhoBehaviour
{
    public Label textLootType, textLootAmount;
    public Image iconBg, iconRuneQuestionMark, iconQuestionMark, icon;
    public HeroPortrait? heroPortrait;
    public Picture spriteTokens, spriteScraps, spriteCredits, spriteTrinketBox;
    public Picture[] spriteGearLevels;
    public UiManager? uiManager;
    public float normalHeight = 46f, skinHeight = 75f;

    public void SetType(LootType lootType, double amount, string extraDescription, string extraDescription2, int gearLevel) { }

    public void SetTypeSkinBig(int skinId) { }
}
