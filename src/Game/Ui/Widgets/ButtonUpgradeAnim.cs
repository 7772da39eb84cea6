using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The button with two lines, as a rule a price and what it buys. It follows a few flags that its owner sets.</summary>
public partial class ButtonUpgradeAnim : VhoBehaviour
{
    /// <summary>The sign before a line.</summary>
    public enum IconType { NONE = 0, GOLD = 1, SCRAPS = 2, MYTHSTONES = 3, CREDITS = 4, TOKENS = 5, UPGRADE_ARROW = 6, SKILL_POINT = 7, AEONS = 8 }

    /// <summary>The next purchase completes a level.</summary>
    public bool isLevelUp;

    /// <summary>A tap should tell where to get what is missing; the owner's handler looks at it.</summary>
    public bool openWarningPopup;

    /// <summary>Looks as if it could not be pressed, but can.</summary>
    public bool fakeDisabled;

    public Label textUp, textDown;
    public Image iconUp, iconDown;
    public Color textUpEnabledColor, textDownEnabledColor, textUpDisabledColor, textDownDisabledColor;
    public bool changeColorAtLevelUp;
    public Color textUpLevelUpColor, textDownLevelUpColor;
    public Picture? spriteNormal, spriteLevelUp, spriteUpgrade, spriteNotInteractable;
    public IconType iconUpType, iconDownType;
    public GameButton gameButton;
    public float textUpDisabledOffset, textDownDisabledOffset, textUpLevelUpOffset, textDownLevelUpOffset;
    public bool textOutlineEnableOnEnabled = true, textOutlineEnableOnDisabled;
    public bool textShadowEnableOnEnabled = true, textShadowEnableOnDisabled = true, textShadowEnableOnLevelUp = true;

    /// <summary>Prices turn red while the button cannot be pressed.</summary>
    public bool textCantAffordColorChange = true;

    /// <summary>The price is out of reach, but the button can be pressed to look at what it sells.</summary>
    public bool textCantAffordColorChangeManual;

    public bool textUpCantAffordColorChangeForced, textDownCantAffordColorChangeForced;
    public bool textUpNoCantAffordColorChangeForced, textDownNoCantAffordColorChangeForced;
    public bool dontChangeSprites;
    public float deltaTextPosYOnDown;

    private static readonly Color outlineColor = Palette.BuyInk;
    private static readonly Color outlineLevelUpColor = Palette.LevelUpInk;

    // All buttons show the same signs; the coin is that of the mode which is played.
    private static Picture[]? spritesIcon, spritesIconDisabled;

    private readonly Amount lineUp, lineDown;
    private readonly float room;
    private float textUpPosY, textDownPosY;

    /// <summary>A green button of this size; <see cref="spriteNormal"/> and its like give it another look.</summary>
    public ButtonUpgradeAnim(float width = 190f, float height = 122f, float fontUp = 33f, float fontDown = 25f)
    {
        gameButton = new GameButton(Pictures.Get("screens/widgets#button-buy"), width, height)
        {
            dontTouchSprite = true,
            allowColorChangeInteractable = false,
        };
        gameButton.raycastTarget.Behaviours.Add(this);
        room = width - 22f;
        textUpPosY = height * 0.5f - (height * 0.4f - fontUp * 0.35f);
        textDownPosY = height * 0.5f - (height * 0.71f - fontDown * 0.35f);
        Node.Add(
            lineUp = new Amount(null, "", TextStyles.Price with { FontSize = fontUp }) { At = new(0f, textUpPosY) },
            lineDown = new Amount(null, "", TextStyles.Price with { FontSize = fontDown }) { At = new(0f, textDownPosY) });
        (textUp, iconUp) = (lineUp.Label, lineUp.Icon);
        (textDown, iconDown) = (lineDown.Label, lineDown.Icon);
        spriteNormal = spriteUpgrade = gameButton.raycastTarget.Picture;
        spriteLevelUp = Pictures.Get("screens/widgets#button-level-up");
        spriteNotInteractable = Pictures.Get("screens/widgets#button-cannot");
        textUpEnabledColor = textUpLevelUpColor = Color.White;
        textDownEnabledColor = Color.FromHex("FFF6A8");
        textDownLevelUpColor = Color.FromHex("FFF6B0");
        textUpDisabledColor = textDownDisabledColor = Palette.CannotText;
        changeColorAtLevelUp = true;
        textShadowEnableOnDisabled = false;
    }

    /// <summary>The outline of texts on the button's normal face.</summary>
    public Color textOutlineColor = outlineColor;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init()
    {
        textUpPosY = lineUp.Y;
        textDownPosY = lineDown.Y;
        UpdateIcons();
    }

    public override void VhoUpdate(float dt)
    {
        bool isInteractable = gameButton.interactable;
        bool looksDisabled = LooksDisabled;
        if (!dontChangeSprites)
            (gameButton.graphicTarget ?? gameButton.raycastTarget).Picture = looksDisabled ? spriteNotInteractable : NormalSprite;
        bool isLevelLook = isLevelUp && changeColorAtLevelUp;
        textUp.Color = looksDisabled ? textUpDisabledColor : isLevelLook ? textUpLevelUpColor : textUpEnabledColor;
        textDown.Color = looksDisabled ? textDownDisabledColor : isLevelLook ? textDownLevelUpColor : textDownEnabledColor;
        if (!isInteractable && textCantAffordColorChange)
            SetCurrencyTextsToCantAffordColor();
        SetEffects(looksDisabled);
        lineUp.Y = textUpPosY + GetOffset(looksDisabled, textUpDisabledOffset, textUpLevelUpOffset);
        lineDown.Y = textDownPosY + GetOffset(looksDisabled, textDownDisabledOffset, textDownLevelUpOffset);

        if (textCantAffordColorChangeManual)
            SetCurrencyTextsToCantAffordColor();
        if (textUpCantAffordColorChangeForced)
            textUp.Color = UiManager.colorCantAfford;
        if (textDownCantAffordColorChangeForced)
            textDown.Color = UiManager.colorCantAfford;
        if (deltaTextPosYOnDown != 0f)
        {
            lineUp.Y = textUpPosY + (gameButton.isDown ? deltaTextPosYOnDown : 0f);
            lineDown.Y = textDownPosY + (gameButton.isDown ? deltaTextPosYOnDown : 0f);
        }
        UpdateIcons();
        Fit(lineUp);
        Fit(lineDown);
    }

    /// <summary>Prices turn red; lines without a currency fade like the button.</summary>
    public void SetCurrencyTextsToCantAffordColor()
    {
        textUp.Color = IsPrice(iconUpType) && !textUpNoCantAffordColorChangeForced ? UiManager.colorCantAfford : textUpDisabledColor;
        textDown.Color = IsPrice(iconDownType) && !textDownNoCantAffordColorChangeForced ? UiManager.colorCantAfford : textDownDisabledColor;
    }

    /// <summary>Shows the signs that the lines have now.</summary>
    public void ResetIcons()
    {
        iconUp.Active = iconUpType != IconType.NONE;
        iconDown.Active = iconDownType != IconType.NONE;
    }

    public static Picture GetSpriteFromIconType(IconType iconType, bool isEnabled)
    {
        Picture[] sprites = isEnabled
            ? spritesIcon ??= LoadIcons("spritesIcon")
            : spritesIconDisabled ??= LoadIcons("spritesIconDisabled");
        sprites[(int)IconType.GOLD] = isEnabled ? UiManager.spriteGoldIcon : UiManager.spriteGoldIconDisabled;
        return sprites[(int)iconType];
    }

    private static Picture[] LoadIcons(string name)
    {
        var sprites = new Picture[(int)Enum.GetValues<IconType>().Max() + 1];
        for (int i = (int)IconType.SCRAPS; i < sprites.Length; i++)
            sprites[i] = Pictures.Get($"icons/interface#{name}-{i}");
        return sprites;
    }

    private static bool IsPrice(IconType type) => type is not (IconType.NONE or IconType.UPGRADE_ARROW);

    private bool LooksDisabled => fakeDisabled || textCantAffordColorChangeManual || !gameButton.interactable;

    private Picture? NormalSprite => spriteLevelUp != null && spriteUpgrade != null ? isLevelUp ? spriteLevelUp : spriteUpgrade : spriteNormal;

    private float GetOffset(bool looksDisabled, float disabledOffset, float levelUpOffset) =>
        (looksDisabled ? disabledOffset : 0f) + (isLevelUp ? levelUpOffset : 0f);

    // On the pale face of a button that looks disabled an outline would only smear.
    private void SetEffects(bool looksDisabled)
    {
        textUp.Outline.Enabled = textDown.Outline.Enabled = looksDisabled ? textOutlineEnableOnDisabled : textOutlineEnableOnEnabled;
        textUp.Shadow.Enabled = looksDisabled ? textShadowEnableOnDisabled : textShadowEnableOnEnabled;
        textDown.Shadow.Enabled = !looksDisabled && isLevelUp ? textShadowEnableOnLevelUp : textUp.Shadow.Enabled;
        Color color = isLevelUp && changeColorAtLevelUp ? outlineLevelUpColor : textOutlineColor;
        textUp.Outline.Color = textUp.Shadow.Color = textDown.Outline.Color = textDown.Shadow.Color = color;
    }

    private void UpdateIcons()
    {
        ResetIcons();
        if (iconUp.Active)
            iconUp.Picture = GetSpriteFromIconType(iconUpType, gameButton.interactable);
        if (iconDown.Active)
            iconDown.Picture = GetSpriteFromIconType(iconDownType, gameButton.interactable);
    }

    // Long translations shrink with their sign.
    private void Fit(Amount line) => line.Scale = new Vector3(line.Width > room ? room / line.Width : 1f);

    public static IconType GetIconTypeFromCurrency(CurrencyType currency) => currency switch
    {
        CurrencyType.GOLD => IconType.GOLD,
        CurrencyType.SCRAPS => IconType.SCRAPS,
        CurrencyType.MYTHSTONES => IconType.MYTHSTONES,
        CurrencyType.CREDITS => IconType.CREDITS,
        CurrencyType.TOKENS => IconType.TOKENS,
        CurrencyType.AEONS => IconType.AEONS,
        _ => throw new NotImplementedException(),
    };
}
