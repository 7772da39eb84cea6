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

    /// <summary>Prices are red now, whatever the state.</summary>
    public bool textCantAffordColorChangeManual;

    public bool textUpCantAffordColorChangeForced, textDownCantAffordColorChangeForced;
    public bool textUpNoCantAffordColorChangeForced, textDownNoCantAffordColorChangeForced;
    public bool dontChangeSprites;
    public float deltaTextPosYOnDown;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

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
