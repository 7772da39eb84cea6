using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>The map of stages at the top of the battle: a node for each stage, ten waves between two.</summary>
public partial class StageBar : VhoBehaviour
{
    public Picture spriteLine, spriteLineActive;
    public Picture spriteNodeNormal, spriteNodeEpicBoss, spriteNodeUnlock;
    public Picture spriteNodeNormalActive, spriteNodeBossActive, spriteNodeEpicBossActive, spriteNodeUnlockActive;
    public List<Image> nodes = [];
    public List<Label> nodeTexts = [];
    public List<Image> lines = [];
    public float lineJump, nodeLineJump;
    public float animTimer;
    public const float animPeriod = 1f;
    public int stageNoSaved, stageNoTransitioningTo;
    public float nodeJump;
    public List<Unlock>? unlocks;
    public Simulator? sim;

    public void SetBar(int totWave) { }
}
