using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// The beam at the top and the stage below it.
public partial class UiManager
{
    public const float ImageGoldAnimStart = 0.1f, ImageGoldAnimWait = 0.05f, ImageGoldAnimEnd = 0.07f, ImageGoldGoalScale = 1.3f;
    public const float periodStageSkip = 2f;

    private const float GOLD_HOLD_END = ImageGoldAnimStart + ImageGoldAnimWait;
    private const float GOLD_END = GOLD_HOLD_END + ImageGoldAnimEnd;

    public Node panelTopHudRegular;
    public Label textModeName, textWaveName, textGold;
    public Image imageGold;
    public Vector3 imageGoldScale;
    public float imageGoldAnimTimer;
    public Label textIdleGain;
    public Node parentIdleGainStandard, parentIdleGainChallenge;
    public Node parentStageSkip;

    /// <summary>The text itself, then its echoes.</summary>
    public Label[] textsStageSkip;

    public float timerStageSkip;
    public StageBar stageBar;
    public Bar barEnemyHealth;
    public Label textEnemyHealth;
    public PanelNextUnlockStage panelNextUnlockStage;
    public Node panelBossTimer;
    public Bar barBossTimer;
    public BossFrame bossFrame;
    public GameButton buttonLeaveBoss, buttonFightBoss;
    public DailyQuestIndicator dailyQuestIndicatorWidget;

    private Shown<double> shownGold, shownEnemyHealth;
    private Shown<(int Wave, bool IsNamed)> shownWave;
    private Shown<(int Progress, int Goal)> shownQuest;

    private void UpdateTopUi(World activeWorld, Challenge challenge, float dt)
    {
        if (activeWorld.isRainingGlory || !TutorialManager.ShouldShowTopUi())
        {
            panelTopHudRegular.Active = panelTopHudChallengeTimeWave.Node.Active = dailyQuestIndicatorWidget.Node.Active = false;
            return;
        }
        UpdateDailyQuestIndicator();
        UpdateGoldPulse(activeWorld, dt);
        panelTopHudRegular.Active = challenge is ChallengeStandard;
        panelTopHudChallengeTimeWave.Node.Active = challenge is ChallengeTime;
        switch (challenge)
        {
            case ChallengeStandard standard:
                UpdateTopHudRegular(activeWorld, standard, dt);
                UpdateIdleGain(activeWorld, parentIdleGainStandard);
                break;
            case ChallengeTime time:
                UpdateTopHudChallenge(activeWorld, time, dt);
                UpdateIdleGain(activeWorld, parentIdleGainChallenge);
                break;
            default:
                throw new NotImplementedException();
        }
    }

    public Vector3 GetImageGoldScale() => imageGoldScale * imageGoldAnimTimer switch
    {
        < ImageGoldAnimStart => Easing.SineEaseOut(imageGoldAnimTimer, 1f, ImageGoldGoalScale - 1f, ImageGoldAnimStart),
        < GOLD_HOLD_END => ImageGoldGoalScale,
        < GOLD_END => Easing.SineEaseOut(GOLD_END - imageGoldAnimTimer, 1f, ImageGoldGoalScale - 1f, ImageGoldAnimEnd),
        _ => 1f,
    };

    /// <summary>Goes to the boss, or leaves it when it is being fought: the model knows which.</summary>
    public void OnClickedBossButton(bool fightBoss) => command = new UiCommandBoss();

    private void UpdateDailyQuestIndicator()
    {
        DailyQuest? quest = sim.dailyQuest;
        DailyQuestIndicator indicator = dailyQuestIndicatorWidget;
        indicator.Node.Active = sim.hasDailies && quest != null;
        if (!sim.hasDailies || quest == null)
            return;
        // While a run ends it leads nowhere, like the tab bar.
        indicator.Node.TakesInput = !sim.activeWorld.IsRaining();
        // A finished quest goes on counting until it is collected.
        int progress = Math.Min(quest.progress, quest.goal);
        if (progress != indicator.lastProgress)
        {
            indicator.PopAnim();
            indicator.lastProgress = progress;
        }
        indicator.dailyFill.FillAmount = progress / (float)quest.goal;
        indicator.checkMark.Active = sim.CanCollectDailyQuest();
        if (shownQuest.Changes((progress, quest.goal)))
            indicator.textProgress.Text = $"{progress}/{quest.goal}";
    }

    // Coins that land while the icon shrinks make it grow again from where it is.
    private void UpdateGoldPulse(World activeWorld, float dt)
    {
        if (imageGoldWorldToAnim == activeWorld && imageGoldAnimTimer >= ImageGoldAnimStart)
        {
            imageGoldAnimTimer = imageGoldAnimTimer switch
            {
                < GOLD_HOLD_END => ImageGoldAnimStart,
                < GOLD_END => GOLD_END - imageGoldAnimTimer,
                _ => 0f,
            };
        }
        if (imageGoldAnimTimer < GOLD_END)
            imageGoldAnimTimer += dt;
        imageGoldWorldToAnim = null;
    }

    private void UpdateTopHudRegular(World activeWorld, ChallengeStandard challenge, float dt)
    {
        bool isNamed = TutorialManager.ShouldShowWaveName();
        if (shownWave.Changes((challenge.GetTotWave(), isNamed)))
        {
            textWaveName.Text = isNamed ? GetWaveName(challenge) : "";
            barEnemyHealth.X = textEnemyHealth.X = isNamed ? WAVE_BAR_X : WAVE_BAR_X_ALONE;
        }
        bool hasStages = TutorialManager.ShouldShowStageBar();
        // Its upper edge would be seen above an open tab.
        stageBar.Node.Active = hasStages && !IsUiCoveringGame();
        if (hasStages)
        {
            stageBar.sim = sim;
            stageBar.unlocks = activeWorld.unlocks;
            stageBar.SetBar(challenge.GetTotWave());
        }
        waveBoard.Y = hasStages ? -WAVE_BOARD_Y : -WAVE_BOARD_Y_WITHOUT_STAGES;
        double health = sim.GetTotEnemyHealth();
        barEnemyHealth.Value = (float)(health / Math.Max(1.0, sim.GetTotEnemyHealthMax()));
        if (shownEnemyHealth.Changes(health))
            textEnemyHealth.Text = GameMath.GetDoubleString(health);
        UpdateBossControls(challenge);
        UpdateNextUnlock();
        if (shownGold.Changes(activeWorld.gold.GetAmount()))
            textGold.Text = activeWorld.gold.GetString();
        imageGold.Scale = GetImageGoldScale();
        textModeName.Text = GetModeName(sim.currentGameMode);
        UpdateStageSkip(activeWorld, dt);
    }

    // Before a run's first wave there is a pause, but no boss.
    private static string GetWaveName(ChallengeStandard challenge) =>
        challenge.GetTotWave() == 0 ? string.Format(LM.Get("UI_WAVE_X"), 1, ChallengeStandard.NUM_WAVES_PER_STAGE - 1) : challenge.GetWaveName();

    private void UpdateBossControls(ChallengeStandard challenge)
    {
        bool canGo = sim.CanGoToBoss();
        float timeLeft = sim.GetBossTimeScale();
        bool isFighting = !canGo && timeLeft > 0f;
        bossFrame.Node.Active = panelBossTimer.Active = isFighting;
        buttonFightBoss.Node.Active = canGo && TutorialManager.ShouldShowBossButtons();
        buttonLeaveBoss.Node.Active = isFighting && TutorialManager.ShouldShowBossButtons();
        if (buttonFightBoss.Node.Active)
        {
            if (state == UiState.NONE)
                TutorialManager.CanPressFightBossButton();
            buttonFightBoss.text!.Text = LM.Get("UI_FIGHT_BOSS");
        }
        if (!isFighting)
            return;
        bossFrame.boss.Picture = GetSpriteBossPortrait(challenge.bossName);
        barBossTimer.Value = timeLeft;
        buttonLeaveBoss.text!.Text = LM.Get("UI_LEAVE_BOSS");
    }

    private void UpdateNextUnlock()
    {
        int stage = sim.GetNextUnlockStage();
        if (stage == -1 || !TutorialManager.ShouldShowStageBar())
        {
            panelNextUnlockStage.StopAnim();
            panelNextUnlockStage.Node.Active = false;
        }
        else if (stage != panelNextUnlockStage.nextUnlockStage && !IsUnlockNear())
        {
            panelNextUnlockStage.StartAnim(stage);
            panelNextUnlockStage.Node.Active = true;
        }
    }

    // A reward comes before word of the next one. The boss already counts as the stage behind him.
    private bool IsUnlockNear() => ChallengeStandard.IsBossWave(sim.activeWorld.activeChallenge.GetTotWave()) || IsUnlockDue;

    private bool IsUnlockDue => sim.GetNextUnlock() is { isCollected: false } next && next.IsReqSatisfied(sim);

    private void UpdateStageSkip(World activeWorld, float dt)
    {
        if (activeWorld.skippedStageNo >= 0)
        {
            string text = LM.Get("UI_SKIP_STAGE", activeWorld.skippedStageNo);
            foreach (Label label in textsStageSkip)
                label.Text = text;
            activeWorld.skippedStageNo = -1;
            timerStageSkip = 0f;
        }
        else if (timerStageSkip >= periodStageSkip)
        {
            return;
        }
        timerStageSkip += dt;
        if (timerStageSkip >= periodStageSkip)
        {
            foreach (Label label in textsStageSkip)
                label.Alpha = 0f;
            return;
        }
        float a = Easing.SineEaseOut(timerStageSkip, 0f, 1f, periodStageSkip);
        parentStageSkip.Scale = new Vector3(0.8f + 0.4f * a, 0.8f + 0.4f * a, 1f);
        textsStageSkip[0].Alpha = a < 0.1f ? 10f * a : a < 0.9f ? 1f : 1f - 10f * (a - 0.9f);
        for (int k = 1; k < textsStageSkip.Length; k++)
        {
            float scale = a < 0.05f ? 0f : 1f + (a - 0.05f) * 0.2f * k;
            textsStageSkip[k].Scale = new Vector3(scale, scale, 1f);
            textsStageSkip[k].Alpha = a < 0.1f ? 0f : a < 0.2f ? 5f * (a - 0.1f) : a < 0.8f ? 0.5f : 0.5f - 2.5f * (a - 0.8f);
        }
    }

    private void UpdateIdleGain(World activeWorld, Node place)
    {
        textIdleGain.Active = place.Active = activeWorld.isIdleGainActive;
        if (!activeWorld.isIdleGainActive)
            return;
        textIdleGain.Parent = place;
        textIdleGain.At = Vector2.Zero;
    }
}
