namespace Ui;

// The charms tab of a rift run.
public partial class UiManager
{
    private void InitRunCharms() =>
        panelRunningCharms.buttonRiftEffectsInfo.onClick = () => GoTo(UiState.RIFT_EFFECTS_INFO, SoundArchieve.inst.uiPopupAppear);

    private void OpenRunningCharms()
    {
        World rifts = sim.GetWorld(GameMode.RIFT);
        panelRunningCharms.riftName.Text = string.Format(LM.Get("RIFT_RUN_NAME_EFFECTS"), rifts.GetActiveChallengeIndex() + 1);
        panelRunningCharms.SetRiftEffects((ChallengeRift)rifts.activeChallenge, this);
        panelRunningCharms.scrollView.ScrollToTop();
        OpenRun(UiState.RIFT_RUN_CHARMS, MenuContent.RIFT_CHARMS);
    }

    private void UpdateRunningCarmsTab()
    {
        if (sim.GetWorld(GameMode.RIFT).activeChallenge is not ChallengeRift rift)
            return;
        List<CharmEffectData> charms = rift.activeCharmEffects;
        panelRunningCharms.SetCount(charms.Count);
        for (int i = 0; i < charms.Count; i++)
            UpdateCharmOptionCard(charms[charms.Count - 1 - i], panelRunningCharms.runningCharmCards[i], true);
    }
}
