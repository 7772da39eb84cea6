using Engine.Widgets;

namespace Ui;

/// <summary>One unlock: what it asks and what it gives.</summary>
public partial class PanelUnlock : VhoBehaviour
{
    public Image bg, iconBg, iconFrame, icon, check;
    public Scaler healthBar;
    public Label textUnlockTitle, textUnlockedStage, textUnlockReward;
    public int progress, progressCap = 1;
    public bool collected, canCollect;
    public Unlock? unlock;
}
