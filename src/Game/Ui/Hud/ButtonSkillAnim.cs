using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The look of one hero's ultimate button in the battle.</summary>
public partial class ButtonSkillAnim : VhoBehaviour
{
    public enum State { AVAILABLE = 0, COOLDOWN = 1, ACTIVE = 2, HERO_DEAD = 3, LOCKED = 4 }

    // A half ring never looks quite empty, and its ends stay apart from the other half.
    private const float HALF_RING_LEAST = 0.02f;
    private const float HALF_RING = 0.464f;
    private const float PULSES = 1.2f;

    public State state, stateOld;
    public Image imageSkillIcon, imageCooldownCircle, imageLocked, imageActiveSkill, imageShadow, imageToggleOffCross;
    public Image imageBadge;

    /// <summary>By the ultimate's category.</summary>
    public Picture[] spritesBadge;

    public Label text;
    public float skillTimeMax = 100f, skillTimeLeft = 100f;
    public Image imageCooldownAnimatedCircle;
    public Picture spriteActive, spriteCooldown, spriteHeroDead, spriteLocked;
    public Color textColorDead, textColorCooldown;
    public float activeSkillFadeOutTimer;
    public const float activeSkillFadeOutPeriod = 1f;
    public Node autoActive1Parent, autoActive2Parent;
    public Image spriteHalfAutoActive1, spriteHalfAutoActive2;
    public Figure spineUse;
    public Figure? spineRechargeBuff;
    public Func<Figure> prefabRechargeBuff;
    public const float PosYRechargeBuff = -42f;
    public Curve pulseCurve;
    public float pulseTimer;
    public bool isToggling, wasToggling;
    public Vector3 lastCrossScale;
    public Picture? normalSkillSprite;

    private Shown<int> shownSeconds;

    public override void Register() => AddToUpdates();

    public void SetState(bool isLocked, bool isActive, bool canActivate, float heroReviveTime, float heroReviveMax, float cooldownRatio, float cooldownMax, Picture? spriteSkill, bool rechargeBuff, Picture? toggleSprite)
    {
        state = isLocked ? State.LOCKED : heroReviveTime > 0f ? State.HERO_DEAD : isActive ? State.ACTIVE : canActivate ? State.AVAILABLE : State.COOLDOWN;
        bool canSwitchOff = state == State.ACTIVE && toggleSprite != null;
        imageToggleOffCross.Active = canSwitchOff;
        normalSkillSprite = spriteSkill;
        if (canSwitchOff || spriteSkill != null)
            imageSkillIcon.Picture = canSwitchOff ? toggleSprite : spriteSkill;
        switch (state)
        {
            case State.HERO_DEAD:
                (skillTimeMax, skillTimeLeft) = (heroReviveMax, heroReviveTime);
                break;
            case State.ACTIVE:
                skillTimeMax = 1f;
                break;
            case State.COOLDOWN:
                (skillTimeMax, skillTimeLeft) = (cooldownMax, (1f - cooldownRatio) * cooldownMax);
                break;
        }
        ShowRechargeBuff(rechargeBuff);
    }

    /// <summary>The rings of the skills that the hero uses by himself: how far they are, endless while not learned.</summary>
    public void SetHalfRings(bool areShown, float cooldownRatio1, float cooldownRatio2)
    {
        autoActive1Parent.Active = areShown && float.IsFinite(cooldownRatio1);
        autoActive2Parent.Active = areShown && float.IsFinite(cooldownRatio2);
        if (autoActive1Parent.Active)
            spriteHalfAutoActive1.FillAmount = (1f - cooldownRatio1) * HALF_RING + HALF_RING_LEAST;
        spriteHalfAutoActive2.FillAmount = autoActive2Parent.Active ? (1f - cooldownRatio2) * HALF_RING + HALF_RING_LEAST : 0f;
    }

    public void PressedButton()
    {
        spineUse.Scale = new Vector3(1.2f, 1.2f, 1f);
        spineUse.Play("animation");
    }

    public override void VhoUpdate(float dt)
    {
        UpdateFlash(dt);
        if (imageToggleOffCross.Active)
            imageToggleOffCross.Scale = Vector3.One;
        switch (state)
        {
            case State.AVAILABLE:
                Show(ring: null, locked: null);
                break;
            case State.COOLDOWN:
                Show(spriteCooldown, locked: null);
                ShowTime(skillTimeMax - skillTimeLeft, skillTimeLeft / skillTimeMax, textColorCooldown);
                break;
            case State.ACTIVE:
                Show(spriteActive, locked: null);
                if (imageToggleOffCross.Active)
                    UpdateCross(dt);
                break;
            case State.HERO_DEAD:
                Show(ring: null, spriteHeroDead);
                ShowTime(skillTimeLeft, (skillTimeMax - skillTimeLeft) / skillTimeMax, textColorDead);
                break;
            case State.LOCKED:
                Show(ring: null, spriteLocked);
                break;
        }
        stateOld = state;
    }

    private void UpdateFlash(float dt)
    {
        if (state == State.ACTIVE && stateOld != State.ACTIVE)
            activeSkillFadeOutTimer = activeSkillFadeOutPeriod;
        imageActiveSkill.Active = activeSkillFadeOutTimer > 0f;
        if (activeSkillFadeOutTimer <= 0f)
            return;
        activeSkillFadeOutTimer -= dt;
        imageActiveSkill.Color = Color.White.WithAlpha(MathF.Max(0f, activeSkillFadeOutTimer));
    }

    private void Show(Picture? ring, Picture? locked)
    {
        imageCooldownCircle.Active = ring != null;
        if (ring != null)
            imageCooldownCircle.Picture = ring;
        imageSkillIcon.Active = imageBadge.Active = locked == null;
        imageLocked.Active = locked != null;
        if (locked != null)
            imageLocked.Picture = locked;
        imageShadow.Active = state != State.LOCKED;
        text.Active = state is State.COOLDOWN or State.HERO_DEAD;
        if (!text.Active)
            imageCooldownAnimatedCircle.FillAmount = 0f;
    }

    private void ShowTime(float seconds, float ratio, Color color)
    {
        if (shownSeconds.Changes((int)MathF.Floor(seconds)))
            text.Text = GameMath.GetTimeString(seconds);
        imageCooldownAnimatedCircle.FillAmount = ratio;
        text.Color = imageCooldownAnimatedCircle.Color = color;
    }

    // The cross beats while the skill can be switched off, and shrinks while it is.
    private void UpdateCross(float dt)
    {
        if (!isToggling)
        {
            pulseTimer = (pulseTimer + PULSES * dt) % pulseCurve.Duration;
            wasToggling = false;
            imageToggleOffCross.Rotation = 0f;
            imageToggleOffCross.Scale = new Vector3(pulseCurve.At(pulseTimer));
            return;
        }
        pulseTimer += dt;
        if (!wasToggling)
        {
            pulseTimer = 0f;
            wasToggling = true;
            lastCrossScale = imageToggleOffCross.Scale;
        }
        float size = Easing.CircEaseOut(Math.Clamp(1f - 2.2f * pulseTimer, 0f, 1f), 0f, 1f, 1f);
        imageToggleOffCross.Scale = lastCrossScale * (size * 1.2f);
        if (size <= 0.01f)
            imageSkillIcon.Picture = normalSkillSprite;
    }

    private void ShowRechargeBuff(bool isShown)
    {
        if (isShown && spineRechargeBuff == null)
        {
            spineRechargeBuff = prefabRechargeBuff();
            spineRechargeBuff.Y = PosYRechargeBuff;
            spineRechargeBuff.TimeScale = GameMath.GetRandomFloat(0.8f, 1.2f, GameMath.RandType.NoSeed);
            // Around the button, so that its seconds stay readable.
            Node.Add(spineRechargeBuff);
            spineRechargeBuff.ToBack();
        }
        if (spineRechargeBuff != null)
            spineRechargeBuff.Scale = isShown ? Vector3.One : Vector3.UnitZ;
    }
}
