using Engine.Drawing;
using Engine.Motion;
using Engine.Widgets;

namespace Ui;

/// <summary>The map of stages at the top of the battle: a node for each stage, ten steps between two for its waves.</summary>
public partial class StageBar : VhoBehaviour
{
    private const int LINES_PER_NODE = 10;
    private const int NEVER_SEEN = -1;

    public Picture spriteLine, spriteLineActive;
    public Picture spriteStart;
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

    private Shown<(int Wave, int Stage, float Ratio, bool RewardWaits)> shown;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init()
    {
        nodeTexts.Clear();
        foreach (Image node in nodes)
            nodeTexts.Add(node.Find<Label>()!);
        SetBar(0);
        stageNoSaved = NEVER_SEEN;
        nodeJump = 341f;
    }

    public override void VhoUpdate(float dt)
    {
        if (animTimer <= 0f)
            return;
        animTimer += dt;
        if (animTimer <= animPeriod)
        {
            LayOut(LINES_PER_NODE, stageNoTransitioningTo - 1, animTimer);
            return;
        }
        animTimer = 0f;
        stageNoSaved = stageNoTransitioningTo;
        LayOut(0, stageNoSaved, 0f);
    }

    /// <summary>Waves count from 1; a new stage scrolls in.</summary>
    public void SetBar(int totWave)
    {
        int stage = ChallengeStandard.GetStageNo(totWave - 1);
        // Before the first stage there is none that could scroll away, nor after a start, and behind a page nobody sees it.
        if (stage == 0 || stageNoSaved == NEVER_SEEN || !Node.ActiveInHierarchy)
            (stageNoSaved, animTimer) = (stage, 0f);
        if (stage == stageNoSaved)
        {
            LayOut(ChallengeStandard.GetWaveNo(totWave - 1), stage, 0f);
        }
        else if (animTimer == 0f)
        {
            stageNoTransitioningTo = stage;
            animTimer = 0.01f;
        }
    }

    private void LayOut(int wave, int stage, float ratio)
    {
        bool rewardWaits = IsAnyRewardWaiting();
        if (!shown.Changes((wave, stage, ratio, rewardWaits)))
            return;
        float x = Easing.CubicEaseInOut(MathF.Min(ratio, 1f), 0f, -nodeJump, 1f);
        int line = 0;
        for (int i = 0; i < nodes.Count; i++)
        {
            Image node = nodes[i];
            node.Picture = GetNodeSprite(stage + i, rewardWaits, i == 0);
            node.SetNativeSize();
            node.At = new Vector2(x, nodes[0].Y);
            nodeTexts[i].Text = stage + i == 0 ? "" : (stage + i).ToString();
            x += node.Width + nodeLineJump;
            for (int end = Math.Min(line + LINES_PER_NODE, lines.Count); line < end; line++)
            {
                lines[line].Picture = line < wave ? spriteLineActive : spriteLine;
                lines[line].X = x;
                x += lineJump;
            }
            x += nodeLineJump - lineJump;
        }
    }

    private Picture GetNodeSprite(int stage, bool rewardWaits, bool isActive)
    {
        if (stage == 0)
            return spriteStart;
        if (ChallengeStandard.IsBossEpicWave(stage * ChallengeStandard.NUM_WAVES_PER_STAGE))
            return isActive ? spriteNodeEpicBossActive : spriteNodeEpicBoss;
        if (rewardWaits)
            return isActive ? spriteNodeUnlockActive : spriteNodeUnlock;
        return isActive ? spriteNodeNormalActive : spriteNodeNormal;
    }

    private bool IsAnyRewardWaiting()
    {
        if (unlocks == null || sim == null)
            return false;
        for (int i = 0; i < unlocks.Count; i++)
        {
            if (!unlocks[i].isCollected && unlocks[i].IsReqSatisfied(sim))
                return true;
        }
        return false;
    }
}
