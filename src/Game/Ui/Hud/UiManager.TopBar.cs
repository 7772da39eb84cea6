using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// The beam at the top and the stage below it.
public partial class UiManager
{
    public const float ImageGoldAnimStart = 0.1f, ImageGoldAnimWait = 0.05f, ImageGoldAnimEnd = 0.07f, ImageGoldGoalScale = 1.3f;
    public const float periodStageSkip = 2f;

    public Node panelTopHudRegular;
    public Label textModeName, textWaveName, textGold;
    public Image imageGold;
    public Vector3 imageGoldScale;
    public float imageGoldAnimTimer;
    public Label textIdleGain;
    public Node parentIdleGainStandard, parentIdleGainChallenge;
    public Node parentStageSkip;
    public Label[] textsStageSkip;
    public float timerStageSkip;
    public StageBar stageBar;
    public Node barEnemyHealth;
    public Label textEnemyHealth;
    public PanelNextUnlockStage panelNextUnlockStage;
    public Node panelBossTimer, barBossTimer;
    public BossFrame bossFrame;
    public GameButton buttonLeaveBoss, buttonFightBoss;
}
