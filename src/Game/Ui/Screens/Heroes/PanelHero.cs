/*
 * Shows the level, progress, damage and cost of a hero or the ring, and animates the bar and the
 * portrait. Setters take values from the model, and the Shown fields let them rebuild a text only
 * when its value has changed. After a tap, OnUpgraded sets callStartScaleAnim, the next SetLevel
 * with xp turns that into a StartScaleAnim, and VhoUpdate then moves the bar and the bounce frame
 * by frame. SetLevel has to come before SetDamage, which reads the isLevelUp it sets.
 */
using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A hero or the ring: level, strength, and the button that makes it stronger; or the head of a hero's own pages.</summary>
public partial class PanelHero : VhoBehaviour
{
    /// <summary>
    /// Longer words get a smaller font: 8 letters give 31, 12 give 31 - 6 = 25, and 5 give 31 + 4 =
    /// 35.
    /// </summary>
    private const int LEVEL_UP_FONT = 31;
    private const int LEVEL_UP_LETTERS = 8;
    private const float FONT_PER_LETTER = 1.4f;

    /// <summary>Below it a part counts as a whole, or the ring's first upgrade would seem to add nothing.</summary>
    private const double SMALL_DAMAGE = 10;

    // What not every kind of row has may be empty.
    public Label textName, textLevel;
    public GameButton? buttonUpgrade, buttonHeroPortrait;
    public Scaler? xpBar;
    public Label? textDamageValue, textHealthMaxValue, textDmg, textHp, textProgress;
    public ButtonUpgradeAnim? buttonUpgradeAnim;
    public bool isLevelUp;
    public NotificationBadge? notificationBadge;
    public HeroPortrait? heroPortrait;
    public Image? imageIconTotem, imageIconTrinket, upgradeNotification;

    /// <summary>The band with the name; a hero's has the colour of the evolve level.</summary>
    public Image imageName;

    public Picture trinketUpgradeSprite, trinketNormalSprite, trinketMaxedSprite;
    public Scaler? heroHealthBar;
    public PanelHeroClass? panelHeroClass;
    public Node? spineLevelUpWaiting;
    public Figure? spineLevelingUp;
    /// <summary>
    /// The first two are the ends of the running bar animation; scaleMinMax is the newest goal,
    /// beyond which the bar may not go.
    /// </summary>
    public float scaleGoal, scaleFirst, scaleMinMax;
    public bool scalingUp;
    /// <summary>
    /// An animTimer of 0 means that the bar rests; above 0 it counts the seconds up to animPeriod.
    /// </summary>
    public float animTimer, animPeriod;
    public const float AnimPeriod = 0.2f;
    public const float AnimPeriodFull = 0.3f;
    public string spineAnim = "animation";
    public bool callStartScaleAnim, portraitScaleAnimActive;
    public const float portraitMaxScale = 0.18f;
    /// <summary>
    /// One timer runs through two phases: a wait of 0.3 s up to bouncePeriod, then a bounce of 0.4
    /// s at normal speed.
    /// </summary>
    public float bouncePeriod = 0.3f, bounceAnimPeriod = 0.4f, bounceTimer;
    public float animationSpeed = 1f, portraitScaleFactor = 1f;

    private Shown<int> shownLevel;
    private Shown<(int Xp, int Need)> shownProgress;
    private Shown<double> shownCost, shownDamage, shownHealth;
    private Shown<(bool IsLevelUp, double Gain)> shownGain;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init()
    {
        callStartScaleAnim = false;
        // Starts at the end of the wait, so no bounce plays before the first level-up.
        bounceTimer = bouncePeriod;
        animationSpeed = 1f;
        if (heroPortrait != null)
            portraitScaleFactor = heroPortrait.Node.ScaleX;
    }

    public void InitOnClickEvents(GameButton.VoidFunc upgradeCallBack, GameButton.VoidFunc heroPortraitCallBack)
    {
        // A held button calls the same method as a tap. Only the rows have both buttons; a header
        // would fail here.
        buttonUpgrade!.onClick = buttonUpgrade.onLongPress = upgradeCallBack;
        buttonHeroPortrait!.onClick = heroPortraitCallBack;
    }

    public void SetName(string name) => textName.Text = name;

    public void SetHeroSprite(Picture? sprite, int evolveLevel)
    {
        heroPortrait!.SetHero(sprite, evolveLevel, false, -5f);
        imageName.Picture = HeroPortrait.GetNamePlate(evolveLevel);
    }

    public void SetHealthMax(double healthMax)
    {
        if (shownHealth.Changes(healthMax))
            textHealthMaxValue!.Text = GameMath.GetDoubleString(healthMax);
    }

    public void SetHealthRatio(double ratio) => heroHealthBar!.SetScale((float)ratio);

    public void SetNumNotifications(int count) => notificationBadge!.numNotifications = count;

    public void SetUpgradeNotification(bool isShown) => upgradeNotification!.Active = isShown;

    /// <summary>Levels are stored from 0 and shown from 1.</summary>
    public void SetLevel(int level)
    {
        if (shownLevel.Changes(level))
            textLevel.Text = $"<color=#abe229ff>{LM.Get("UI_HEROES_LV")}</color> {level + 1}";
    }

    public void SetLevel(int level, int xp, int xpNeedForNextLevel)
    {
        SetLevel(level);
        // The last point is the level-up itself, so it isn't counted: with 5 needed the bar is
        // full at 4 / 4, and the next tap levels up. The lower limit of 1 prevents a division by
        // zero when only 1 is needed.
        int count = Math.Max(xpNeedForNextLevel - 1, 1);
        float goal = xp / (float)count;
        // Only a tap animates the bar, starting from where it stands now. Without one the goal
        // alone is set, and a resting bar jumps to it in the next update.
        if (callStartScaleAnim)
            StartScaleAnim(xpBar!.GetScale(), goal);
        else
            scaleGoal = goal;
        callStartScaleAnim = false;
        if (spineLevelUpWaiting != null)
            spineLevelUpWaiting.Active = goal == 1f;
        isLevelUp = xpNeedForNextLevel == xp + 1;
        if (shownProgress.Changes((xp, count)))
            textProgress!.Text = xp + " / " + count;
    }

    public void StartScaleAnim(float scaleFirst, float scaleGoal)
    {
        bool isIdle = animTimer <= 0f;
        // A fall of more than half, such as from 1 to 0, means that the level was passed. It may
        // interrupt a smaller step, but not another wrap that is still running.
        bool wraps = scaleFirst > scaleGoal + 0.5f;
        if (wraps && (isIdle || this.scaleFirst < this.scaleGoal + 0.5f))
        {
            // A portrait that still bounces from the last level finishes first.
            if (!portraitScaleAnimActive)
                bounceTimer = 0f;
            BeginScaling(scaleFirst, scaleGoal, AnimPeriodFull);
        }
        else if (isIdle)
        {
            // The time grows with the distance: from 0.25 to 0.5 takes 0.25 * 0.2 = 0.05 s.
            BeginScaling(scaleFirst, scaleGoal, MathF.Abs(scaleGoal - scaleFirst) * AnimPeriod);
        }
        // Set even when no animation was started, so that a running one stops at the newest goal
        // if that comes first.
        scaleMinMax = scaleGoal;
    }

    public void SetButtonUpgradeCost(double cost)
    {
        // A cost of 0 shows a word from the language table instead of a number.
        if (shownCost.Changes(cost))
            buttonUpgradeAnim!.textUp.Text = cost == 0.0 ? LM.Get("UI_SHOP_CHEST_0") : GameMath.GetDoubleString(cost);
    }

    public void SetDamage(double damage, double damageDifUpgrade)
    {
        if (shownDamage.Changes(damage))
            textDamageValue!.Text = GameMath.GetDoubleString(damage < SMALL_DAMAGE ? Math.Ceiling(damage) : damage);
        ButtonUpgradeAnim button = buttonUpgradeAnim!;
        // Written on every call, whereas the text below changes only with the kind of step or the
        // gain.
        button.isLevelUp = isLevelUp;
        button.iconDownType = isLevelUp ? ButtonUpgradeAnim.IconType.NONE : ButtonUpgradeAnim.IconType.UPGRADE_ARROW;
        if (!shownGain.Changes((isLevelUp, damageDifUpgrade)))
            return;
        if (isLevelUp)
        {
            string text = LM.Get("UI_HEROES_LEVELUP");
            button.textDown.Text = text;
            button.textDown.FontSize = LEVEL_UP_FONT + MathF.Round((LEVEL_UP_LETTERS - text.Length) * FONT_PER_LETTER);
        }
        else
        {
            // A gain below 1 is shown as +1, so an upgrade never seems to do nothing.
            button.textDown.Text = "+" + GameMath.GetDoubleString(Math.Max(damageDifUpgrade, 1.0));
        }
    }

    public void SetTrinketStatus(bool hasTrinket, bool trinketIsUpgradable, bool isMaxed)
    {
        imageIconTrinket!.Active = hasTrinket;
        // Upgradable wins over maxed, and maxed over normal.
        if (hasTrinket)
            imageIconTrinket.Picture = trinketIsUpgradable ? trinketUpgradeSprite : isMaxed ? trinketMaxedSprite : trinketNormalSprite;
    }

    /// <summary>Answers the tap, before the model has counted it.</summary>
    public void OnUpgraded()
    {
        // While the button is held down, the level-up figure and the bounce run twice as fast.
        animationSpeed = buttonUpgrade!.isDown ? 2f : 1f;
        if (isLevelUp && spineLevelingUp != null)
        {
            spineLevelingUp.TimeScale = animationSpeed;
            spineLevelingUp.Play(spineAnim);
        }
        // Here isLevelUp still describes the step just tapped. After the next SetLevel it would
        // describe the one that follows, and the wrong sound would play.
        UiManager.AddUiSound(isLevelUp ? SoundArchieve.inst.uiHeroLevelUp : SoundArchieve.inst.uiHeroUpgrade);
        callStartScaleAnim = true;
    }

    public override void VhoUpdate(float dt)
    {
        if (xpBar != null)
            UpdateBar(xpBar, dt);
        if (heroPortrait != null)
            UpdateBounce(heroPortrait.Node, dt);
    }

    private void BeginScaling(float first, float goal, float period)
    {
        (scaleFirst, scaleGoal) = (first, goal);
        scalingUp = first < goal;
        // Not 0, because that means resting. Even a period of 0 works: the first update sees it as
        // over and sets the goal.
        animTimer = 0.01f;
        animPeriod = period;
    }

    private void UpdateBar(Scaler bar, float dt)
    {
        if (animTimer <= 0f)
        {
            bar.SetProgress(scaleGoal);
            return;
        }
        animTimer += dt;
        float scale = scaleGoal;
        bool isOver = animTimer >= animPeriod;
        if (!isOver)
        {
            // From 0.25 to 0.5 in 0.05 s with frames of 0.025 s: the timer goes from 0.01 to 0.035
            // and the bar to 0.425; the next frame passes the period and sets 0.5.
            scale = Easing.Linear(animTimer, scaleFirst, scaleGoal - scaleFirst, animPeriod);
            // Ends early when a newer goal lies before the end of this run, in whichever direction
            // the bar moves.
            isOver = scalingUp ? scale > scaleMinMax : scale < scaleMinMax;
            if (isOver)
                scale = scaleMinMax;
        }
        if (isOver)
            animTimer = 0f;
        bar.SetProgress(scale);
    }

    private void UpdateBounce(Node portrait, float dt)
    {
        if (bounceTimer < bouncePeriod)
        {
            bounceTimer += dt;
            // Stays false during the wait, so another level-up may restart it; once true,
            // StartScaleAnim leaves the bounce alone.
            portraitScaleAnimActive = bounceTimer >= bouncePeriod;
        }
        else if (portraitScaleAnimActive)
        {
            bounceTimer += animationSpeed * dt;
            float progress = (bounceTimer - bouncePeriod) / bounceAnimPeriod;
            portraitScaleAnimActive = progress < 1f;
            // Rises from 0 to 0.5 and falls back, so the portrait swells and shrinks alike. At
            // progress 0.25 the swell is 0.18 * sin(45°), about 0.127. The last frame uses 0 and
            // restores the exact resting size.
            float half = MathF.Min(progress, 1f - progress);
            float swell = portraitScaleAnimActive ? Easing.SineEaseOut(half, 0f, portraitMaxScale, 0.5f) : 0f;
            portrait.Scale = new Vector3(portraitScaleFactor * (1f + swell));
        }
    }
}
