using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>A row for one thing in a pack: what it can hold, or what came out of it.</summary>
public partial class PanelLootItem : VhoBehaviour
{
    private const float HIGH_ROW = 150f;
    private const float BACKGROUND_SHIFT = -5f;
    private const int RUNE_GROUND = 4;
    private const int TRINKET_GROUND = 5;
    private const float TAKEN_APART = 0.45f;

    public Label textLootType, textLootAmount;
    public Image iconBg, iconRuneQuestionMark, iconQuestionMark, icon;
    public HeroPortrait? heroPortrait;
    public Picture spriteTokens, spriteScraps, spriteCredits, spriteTrinketBox;
    public Picture[] spriteGearLevels;
    public UiManager? uiManager;
    public TrinketUi? trinketUi;
    public float normalHeight = 46f, skinHeight = 75f;

    public void SetType(LootType lootType, double amount, string extraDescription, string extraDescription2, int gearLevel)
    {
        SetCommonLayout();
        switch (lootType)
        {
            case LootType.TOKENS:
                ShowCurrency(spriteTokens, "UI_TOKENS_ALONE", amount, extraDescription);
                break;
            case LootType.SCRAPS:
                ShowCurrency(spriteScraps, "UI_SCRAPS_ALONE", amount, extraDescription);
                break;
            case LootType.CREDITS:
                ShowCurrency(spriteCredits, "UI_GEMS_ALONE", amount, extraDescription);
                break;
            case LootType.GEAR:
                iconBg.Picture = spriteGearLevels[gearLevel];
                iconQuestionMark.Active = true;
                SetTexts(extraDescription, extraDescription2);
                break;
            case LootType.RUNE:
                iconBg.Active = false;
                iconRuneQuestionMark.Active = true;
                SetTexts(LM.Get("UI_RUNE") + (amount > 1.0 ? " x" + amount : ""), extraDescription);
                break;
            case LootType.TRINKET:
                iconBg.Active = false;
                Node.Height = HIGH_ROW;
                SetTexts(LM.Get("UI_TRINKET_OPENING_DESC"), extraDescription);
                break;
            case LootType.TRINKET_BOX:
                iconBg.Picture = spriteTrinketBox;
                // The name stands alone here, without its number.
                SetTexts(Utility.UppercaseFirst(string.Format(LM.Get("SHOP_PACK_FIVE_TRINKET_DESC"), "").Trim(' ', ':')), " x" + amount);
                break;
            case LootType.SKINS:
                SetTypeSkinBig(gearLevel);
                SetTexts(LM.Get("UI_SKIN"), extraDescription);
                break;
            default:
                throw new NotImplementedException(lootType.ToString());
        }
    }

    private void ShowCurrency(Picture sign, string key, double amount, string description)
    {
        iconBg.Picture = sign;
        SetTexts(LM.Get(key), description == "" ? GameMath.GetDoubleString(amount) : description);
    }

    private void SetTexts(string type, string amount)
    {
        textLootType.Text = type;
        textLootAmount.Text = amount;
    }

    public void SetTypeSkinBig(int skinId)
    {
        iconBg.Active = iconRuneQuestionMark.Active = false;
        heroPortrait!.Node.Active = true;
        heroPortrait.SetHero(uiManager!.GetHeroAvatar(skinId), 1, false, 0f);
        SetSkinLayout();
    }

    public void SetTypeGearBig(Gear gear, Picture? gearSprite, Picture? heroSprite, HeroDataBase hero)
    {
        ShowPortrait(heroSprite, hero.evolveLevel);
        SetTexts(LM.Get(hero.nameKey), LM.Get(gear.data.nameKey));
        ShowIcon(spriteGearLevels[gear.level], gearSprite);
    }

    public void SetTypeGearBig(Picture? runeSprite, Picture? totemSprite, Rune rune)
    {
        ShowPortrait(totemSprite, 1);
        SetTexts(rune.belongsTo.GetName(), LM.Get(rune.nameKey));
        ShowIcon(spriteGearLevels[RUNE_GROUND], runeSprite);
    }

    public void SetTypeGearBig(Trinket trinket, string levelString)
    {
        ShowScraps(0.0);
        heroPortrait!.Node.Active = false;
        SetTexts(LM.Get("UI_TRINKET"), levelString);
        iconBg.Picture = spriteGearLevels[TRINKET_GROUND];
        icon.Enabled = false;
        if (trinketUi == null)
        {
            trinketUi = new TrinketUi { Node = { Scale = new(0.5f, 0.5f, 1f) } };
            icon.Add(trinketUi.Node);
        }
        trinketUi.Init(trinket);
    }

    /// <summary>What became of gear that the player owns as good or better.</summary>
    public void ShowScraps(double amount)
    {
        scrapsInstead.Active = amount > 0.0;
        icon.Alpha = amount > 0.0 ? TAKEN_APART : 1f;
        scrapsText.Text = "+" + GameMath.GetDoubleString(amount);
    }

    private void ShowPortrait(Picture? picture, int level)
    {
        heroPortrait!.Node.Active = true;
        heroPortrait.SetHero(picture, level, false, BACKGROUND_SHIFT);
    }

    private void ShowIcon(Picture ground, Picture? picture)
    {
        ShowScraps(0.0);
        trinketUi?.Node.Destroy();
        trinketUi = null;
        iconBg.Picture = ground;
        icon.Enabled = true;
        icon.Picture = picture;
    }
}
