using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A row for one hero or for the ring: level, strength, and the button that makes it stronger.</summary>
public partial class PanelHero : VhoBehaviour
{
    public Label textName, textLevel;
    public GameButton buttonUpgrade, buttonHeroPortrait;
    public Scaler xpBar;
    public Label textDamageValue, textHealthMaxValue, textDmg, textHp, textProgress;
    public ButtonUpgradeAnim buttonUpgradeAnim;
    public bool isLevelUp;
    public NotificationBadge notificationBadge;
    public HeroPortrait? heroPortrait;
    public Image? imageIconTotem;
    public Image? imageIconTrinket;
    public Image upgradeNotification;
    public Picture trinketUpgradeSprite, trinketNormalSprite, trinketMaxedSprite;
    public Scaler? heroHealthBar;
    public PanelHeroClass? panelHeroClass;
    public Node? spineLevelUpWaiting;
    public Figure? spineLevelingUp;
    public float scaleGoal, scaleFirst, scaleMinMax;
    public bool scalingUp;
    public float animTimer, animPeriod;
    public const float AnimPeriod = 0.2f;
    public const float AnimPeriodFull = 0.3f;
    public string spineAnim = "animation";
    public bool callStartScaleAnim, portraitScaleAnimActive;
    public const float portraitMaxScale = 0.18f;
    public float bouncePeriod = 0.3f, bounceAnimPeriod = 0.4f, bounceTimer;
    public float animationSpeed = 1f, portraitScaleFactor = 1f;

    public void InitOnClickEvents(GameButton.VoidFunc upgradeCallBack, GameButton.VoidFunc heroPortraitCallBack) { }

    public void OnUpgraded() { }
}
