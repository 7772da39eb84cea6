using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The look of one hero's ultimate button in the battle.</summary>
public partial class ButtonSkillAnim : VhoBehaviour
{
    public enum State { AVAILABLE = 0, COOLDOWN = 1, ACTIVE = 2, HERO_DEAD = 3, LOCKED = 4 }

    public State state, stateOld;
    public Image imageSkillIcon, imageCooldownCircle, imageLocked, imageActiveSkill, imageShadow, imageToggleOffCross;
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
    public const float PosYRechargeBuff = -42f;
    public Curve pulseCurve;
    public float pulseTimer;
    public bool isToggling, wasToggling;
    public Vector3 lastCrossScale;
    public Picture? normalSkillSprite;

    public void SetState(bool isLocked, bool isActive, bool canActivate, float heroReviveTime, float heroReviveMax, float cooldownRatio, float cooldownMax, Picture? spriteSkill, bool rechargeBuff, Picture? toggleSprite) { }

    public void PressedButton() { }
}
