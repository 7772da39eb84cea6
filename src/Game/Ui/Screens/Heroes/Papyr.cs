using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The scroll that tells what a world upgrade does; rolled up while it is locked.</summary>
public partial class Papyr : VhoBehaviour
{
    public float minHeight, maxHeight;
    public Node rect;
    public Image imageBand, imageLock, imageIcon;
    public bool isOpen;
    public float timer, timerSerial, periodOpen = 1f, periodClose = 0.5f, periodShort = 0.3f;
    public Picture spriteIconTypeHealthUp, spriteIconTypeHealthDown, spriteIconTypeSkillPoint, spriteIconTypeSkill, spriteIconTypeGoldUp, spriteIconTypeGoldDown, spriteIconTypeHeroDamage, spriteIconTypeTotemDamage;
    public bool unlocked;

    public void SetUnlocked(bool isUnlocked, ChallengeUpgrade worldUpgrade) { }

    public void SetIcon(ChallengeUpgrade worldUpgrade) { }

    public void OnUpgrade() { }
}
