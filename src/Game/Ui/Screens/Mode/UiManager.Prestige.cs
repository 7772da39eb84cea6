namespace Ui;

// What a prestige would give now, and the prestige itself.
public partial class UiManager
{
    private Shown<double> shownStageMythstones, shownArtifactMythstones, shownPrestigeMythstones, shownMegaMythstones;
    private Shown<int> shownRunSeconds, shownRunStage;
    private Shown<PrestigeRunStat> shownLastRun;

    private void UpdateModePrestigeScreen()
    {
        PanelPrestige panel = panelPrestige;
        if (shownStageMythstones.Changes(sim.GetNumMythstonesOnPrestigePure()))
            panel.textMythstoneAmounts[0].Text = Plus(sim.GetNumMythstonesOnPrestigePure());
        if (shownArtifactMythstones.Changes(sim.GetNumMythstonesOnPrestigeArtifactBonus()))
            panel.textMythstoneAmounts[1].Text = Plus(sim.GetNumMythstonesOnPrestigeArtifactBonus());
        panel.buttonPrestige.interactable = sim.CanPrestigeNow();
        if (shownPrestigeMythstones.Changes(sim.GetNumMythstonesOnPrestige(false)))
            panel.textAmountPrestige.Text = panel.prestigeInfoMythAmount.Text = Plus(sim.GetNumMythstonesOnPrestige(false));
        UpdateMegaPrestige(panel, sim.IsMegaPrestigeUnlocked());
        panel.mythStoneCurrencyWidget.SetCurrency(sim.mythstones);
        if (shownRunSeconds.Changes((int)sim.prestigeRunTimer))
            panel.textTimePlayedAmount.Text = GetWholeSeconds(sim.prestigeRunTimer);
        if (shownRunStage.Changes(sim.GetCurrentStage(GameMode.STANDARD)))
            panel.textStageAmount.Text = sim.GetCurrentStage(GameMode.STANDARD).ToString();
        if (sim.lastPrestigeRunstats is { } last && shownLastRun.Changes(last))
        {
            panel.lastRunMythstoneEarnedAmount.Text = last.GetMythstoneString();
            panel.lastRunTimePlayedAmount.Text = GetWholeSeconds(last.playTime);
            panel.lastRunStageAmount.Text = last.stage.ToString();
        }
    }

    private void UpdateMegaPrestige(PanelPrestige panel, bool isUnlocked)
    {
        panel.gemStoneCurrencyWidget.Node.Active = panel.bgMegaPrestige.Active = isUnlocked;
        panel.bgPrestige.At = isUnlocked ? panel.posBgPrestige : panel.posBgPrestige with { X = 0f };
        if (!isUnlocked)
            return;
        panel.buttonMegaPrestige.gameButton.interactable = sim.CanAffordMegaPrestige();
        if (shownMegaMythstones.Changes(sim.GetNumMythstonesOnPrestige(true)))
            panel.textAmountMegaPrestige.Text = Plus(sim.GetNumMythstonesOnPrestige(true));
        panel.gemStoneCurrencyWidget.SetCurrency(sim.credits);
    }

    private static string Plus(double amount) => "+" + GameMath.GetDoubleString(amount);

    private static string GetWholeSeconds(double seconds) => GameMath.GetLocalizedTimeString(TimeSpan.FromSeconds(Math.Floor(seconds)));

    private void OnClickedPrestige(bool isMega)
    {
        command = new UiCommandPrestige { isMega = isMega };
        AddUiSound(SoundArchieve.inst.uiPrestigeActivated);
        sounds.Add(new SoundEventUiVariedVoiceSimple(SoundArchieve.inst.voGreenManPrestige, HeroIds.GREEN_MAN, 1f));
        state = UiState.NONE;
    }
}
