using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The next upgrade of the whole world.</summary>
public partial class PanelWorldUpgrade : VhoBehaviour
{
    public Label textName;
    public GameButton buttonUpgrade;
    public ButtonUpgradeAnim buttonUpgradeAnim;
    public Node buttonCantUpgrade;
    public Label textCantUpgrade;
    public Scaler xpBar;
    public Papyr papyr;
    public float targetXpBarScale;
    public Tween? xpTweener;

    public void SetButtonState(bool canAfford, bool isUnlocked, ChallengeUpgrade worldUpgrade) { }

    public void SetBarState(int currentStage, int reqStage) { }

    public void OnUpgrade() { }
}
