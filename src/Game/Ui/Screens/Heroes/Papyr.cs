using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The scroll that tells what a world upgrade does; rolled up while it is locked.</summary>
public class Papyr : VhoBehaviour
{
    private const float LOCK_TURN = 30f;

    // As long as it is told every frame, it follows at once.
    private const float TOLD_LATELY = 0.5f;

    public float minHeight = 56f, maxHeight = 96f;
    public Node rect;
    public Image imageBand, imageLock, imageIcon;
    public bool isOpen;
    public float timer, timerSerial, periodOpen = 1f, periodClose = 0.5f, periodShort = 0.3f;
    public Picture spriteIconTypeHealthUp, spriteIconTypeHealthDown, spriteIconTypeSkillPoint, spriteIconTypeSkill, spriteIconTypeGoldUp, spriteIconTypeGoldDown, spriteIconTypeHeroDamage, spriteIconTypeTotemDamage;
    public bool unlocked;

    public Papyr()
    {
        spriteIconTypeHealthUp = Icon(nameof(spriteIconTypeHealthUp));
        spriteIconTypeHealthDown = Icon(nameof(spriteIconTypeHealthDown));
        spriteIconTypeSkillPoint = Icon(nameof(spriteIconTypeSkillPoint));
        spriteIconTypeSkill = Icon(nameof(spriteIconTypeSkill));
        spriteIconTypeGoldUp = Icon(nameof(spriteIconTypeGoldUp));
        spriteIconTypeGoldDown = Icon(nameof(spriteIconTypeGoldDown));
        spriteIconTypeHeroDamage = Icon(nameof(spriteIconTypeHeroDamage));
        spriteIconTypeTotemDamage = Icon(nameof(spriteIconTypeTotemDamage));
        Node.Add(
            rect = new Image("screens/heroes#papyr") { Size = new(116f, maxHeight), HitTarget = false },
            imageIcon = new Image((Picture?)null) { Size = new(56f, 56f), HitTarget = false },
            imageBand = Placing.Decor("screens/heroes#papyr-band"),
            imageLock = new Image("icons/interface#spriteLocked") { Size = new(58f, 58f), HitTarget = false });
    }

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init()
    {
        unlocked = false;
        timer = periodOpen;
    }

    public void SetUnlocked(bool isUnlocked, ChallengeUpgrade? worldUpgrade)
    {
        if (timerSerial > TOLD_LATELY && timer < periodShort)
            return;
        if (isUnlocked && !unlocked)
        {
            timer = 0f;
            isOpen = true;
        }
        else if (!isUnlocked && unlocked)
        {
            isOpen = false;
        }
        SetIcon(worldUpgrade);
        unlocked = isUnlocked;
    }

    public void SetIcon(ChallengeUpgrade? worldUpgrade)
    {
        timerSerial = 0f;
        if (worldUpgrade == null)
            return;
        imageIcon.Picture = worldUpgrade switch
        {
            ChallengeUpgradeHealth => spriteIconTypeHealthUp,
            ChallengeDegradeHealth => spriteIconTypeHealthDown,
            ChallengeUpgradeDamage => spriteIconTypeHeroDamage,
            ChallengeUpgradeSkillPoints => spriteIconTypeSkillPoint,
            ChallengeUpgradeReduceSkillLevelReq => spriteIconTypeSkill,
            ChallengeUpgradeDamageTotem => spriteIconTypeTotemDamage,
            ChallengeUpgradeGold => spriteIconTypeGoldUp,
            ChallengeDegradeGold => spriteIconTypeGoldDown,
            ChallangeChoseCharm => null,
            _ => throw new NotImplementedException(),
        };
    }

    public void OnUpgrade()
    {
        timer = 0f;
        isOpen = unlocked = false;
    }

    public override void VhoUpdate(float dt)
    {
        imageIcon.Active = isOpen;
        if (isOpen)
            UpdateOpen();
        else
            UpdateClosed();
        if (timer <= (isOpen ? periodOpen : periodClose))
            timer += dt;
        timerSerial += dt;
    }

    private void UpdateOpen()
    {
        if (timer > periodOpen)
        {
            Show(maxHeight, 0f);
            return;
        }
        float opened = Easing.BackEaseOut(timer, 0f, 1f, periodOpen);
        bool isBreaking = timer < periodShort;
        Show(minHeight + opened * (maxHeight - minHeight), isBreaking ? 1f - timer / periodShort : 0f);
        if (!isBreaking)
            return;
        float broken = Easing.CubicEaseOut(timer, 0f, 1f, periodShort);
        imageLock.Scale = new Vector3(1f + broken);
        imageLock.Rotation = LOCK_TURN * broken;
    }

    private void UpdateClosed()
    {
        if (timer > periodClose)
        {
            Show(minHeight, 1f);
            imageLock.Scale = Vector3.One;
            imageLock.Rotation = 0f;
            return;
        }
        float closed = Easing.CircEaseOut(timer, 0f, 1f, periodClose);
        Show(maxHeight + closed * (minHeight - maxHeight), timer / periodClose);
        imageLock.Scale = new Vector3(2f - closed);
        imageLock.Rotation = -LOCK_TURN * (1f - closed);
    }

    private void Show(float height, float lockAlpha)
    {
        rect.Height = height;
        imageBand.Alpha = imageLock.Alpha = lockAlpha;
    }

    private static Picture Icon(string name) => Pictures.Get("icons/interface#" + name);
}
