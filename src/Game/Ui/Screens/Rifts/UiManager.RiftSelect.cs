using Engine.Drawing;

namespace Ui;

// The list of rifts, the dust that each of them pays, and the discovery of more.
public partial class UiManager
{
    private static readonly Color restBonus = new(0.875f, 0.99f, 0.09f);
    private static readonly Color cappedRestBonus = new(0.97f, 0.73f, 0f);

    /// <summary>How hard each rift is for today's party.</summary>
    public List<RiftDifficulty> riftDiffs = [];

    private Shown<(double, double, bool)> shownRiftReward;

    private void InitRiftSelectPopup()
    {
        PanelRiftSelect popup = panelRiftSelect;
        popup.buttonClose.onClick = () =>
        {
            if (popup.isAnimatingLevelUp)
                return;
            if (!popup.isOnDiscoverMode)
            {
                GoTo(UiState.HUB_MODE_SETUP, SoundArchieve.inst.uiPopupDisappear);
                return;
            }
            popup.CloseDiscover();
            AddUiSound(SoundArchieve.inst.uiMenuDown);
        };
        popup.buttonSelect.onClick = () =>
        {
            GoTo(UiState.HUB_MODE_SETUP, SoundArchieve.inst.uiOpenMenu);
            AddUiSound(SoundArchieve.inst.uiPopupDisappear);
            Button_OnRiftSelected(popup.selectedRiftIndex);
        };
        popup.buttonDiscover.onClick = Button_OnRiftDiscover;
        InitRiftEffects();
    }

    private void OpenRiftSelect()
    {
        World rifts = sim.GetWorld(GameMode.RIFT);
        int active = rifts.GetActiveChallengeIndex();
        riftDiffs = rifts.allChallenges.ConvertAll(rift => RiftUtility.GetDifficulty(sim, rifts, (ChallengeRift)rift, sim.universalTotalBonusRift));
        panelRiftSelect.ShowList();
        panelRiftSelect.SetUnhiddenChallengeCount(sim.GetDiscoveredRiftCount());
        panelRiftSelect.OnSelecRift(active);
        panelRiftSelect.SetScrollPosition(active);
        OpenHub(UiState.RIFT_SELECT_POPUP, SubContent.MODE_SETUP, SubContent.RIFT_SELECT);
    }

    private void UpdateRiftSelectPopup()
    {
        PanelRiftSelect popup = panelRiftSelect;
        bool isDiscoverable = sim.IsNextRiftsDiscoverable();
        if (!isDiscoverable)
            popup.DisableDiscoverButton();
        else if (!popup.isOnDiscoverMode)
            popup.EnableDiscoverButton();
        if (popup.isOnDiscoverMode)
            return;

        int discovered = sim.GetDiscoveredRiftCount();
        popup.SetUnhiddenChallengeCount(discovered + (!isDiscoverable && sim.HasRiftDiscover() ? 1 : 0));
        popup.UpdateScroll();
        if (popup.targetIndexToFocus >= 0 && popup.targetIndexToFocus < discovered)
        {
            popup.OnSelecRift(popup.targetIndexToFocus);
            popup.AnimateScrollPosition(popup.targetIndexToFocus);
            popup.targetIndexToFocus = -1;
        }
        if (popup.hardUpdate)
        {
            for (int slot = 0; slot < popup.GetElementCountToUpdate(); slot++)
                ShowRift(popup.riftOptionWidgets[slot], popup.firstIndexOfEnabledItem + slot, discovered);
            popup.hardUpdate = false;
        }
        popup.aeonDustMissionParent.Active = sim.hasRiftQuest;
        if (sim.hasRiftQuest)
            ShowRiftQuest((ChallengeRift)sim.GetWorld(GameMode.RIFT).allChallenges[popup.selectedRiftIndex]);
    }

    private void ShowRift(RiftOptionWidget row, int index, int discovered)
    {
        if (index >= discovered)
        {
            row.SetHiting();
            return;
        }
        World rifts = sim.GetWorld(GameMode.RIFT);
        row.riftName.Text = string.Format(LM.Get("RIFT_RUN_NAME"), index + 1);
        if (!rifts.IsRiftChallengeUnlocked(index, sim.riftDiscoveryIndex))
        {
            row.lockHint.Text = string.Format(LM.Get("RIFT_UNLOCK_HINT"), index);
            row.SetLocked();
            return;
        }
        var rift = (ChallengeRift)rifts.allChallenges[index];
        bool isWon = rift.unlock.isCollected;
        row.SetUnlocked(isWon);
        row.riftDifficulty.Text = RiftUtility.GetColoredDifficultyName(riftDiffs[index]);
        ShowRiftEffects(row.riftEffectImages, row.riftEffectsParent, rift.riftEffects, hasBadges: false, isGrey: true);
        if (isWon)
        {
            row.SetBestRecord(rift.finishingRecord);
            row.SetRewardAeonDust(rift.riftPointReward);
        }
        else
        {
            row.SetReward(rift.unlock.reward, this);
        }
    }

    private void ShowRiftQuest(ChallengeRift selected)
    {
        PanelRiftSelect popup = panelRiftSelect;
        double dust = selected.unlock.isCollected ? selected.riftPointReward : selected.unlock.reward is UnlockRewardAeonDust first ? first.amount : 0.0;
        popup.referenceSlider.SetScale(dust > 0.0 ? (float)sim.GetRiftQuestProgress(dust) : 0f);
        if (!popup.isAnimatingLevelUp)
        {
            popup.riftScoreProgresBar.SetSlider(sim.riftQuestDustCollected, sim.GetRiftQuestDustRequired(), false);
            ShowRiftQuestReward();
        }
        popup.riftScoreProgresBar.aeonIconGlow!.Active = selected.unlock.isCollected && sim.GetRiftQuestDustRequired() <= dust + sim.riftQuestDustCollected;
    }

    private void ShowRiftQuestReward()
    {
        PanelRiftSelect popup = panelRiftSelect;
        bool isTimeReady = TrustedTime.IsReady();
        double standard = sim.GetCurrentRiftQuestStandardReward();
        // It grows all the time, but only tenths are seen.
        double rest = Math.Floor(sim.GetCurrentRiftQuestRestReward() * 10.0) / 10.0;
        if (!shownRiftReward.Changes((standard, rest, isTimeReady)))
            return;
        popup.rewardText.Text = GameMath.GetDoubleString(standard);
        popup.remainingPointsToNextReardHint.Text = LM.Get(isTimeReady ? "RIFT_AEON_DAILY_BONUS" : "UI_SHOP_CHEST_0_WAIT");
        popup.rewardBonusText.Text = isTimeReady ? "+" + GameMath.GetDoubleString(rest) : "0";
        popup.rewardBonusText.Color = isTimeReady && sim.IsRiftQuestRestBonusCapped() ? cappedRestBonus : restBonus;
    }

    public void Button_OnRiftSelected(int selectedRiftIndex)
    {
        command = new UiCommandSetActiveRiftChallenge { challengeIndex = selectedRiftIndex };
        // The team that was chosen for this one stays.
        panelHubModeSetup.challengeIndexChanged |= selectedRiftIndex != sim.GetWorld(GameMode.RIFT).GetActiveChallengeIndex();
    }

    public void Button_OnRiftDiscover()
    {
        PanelRiftSelect popup = panelRiftSelect;
        if (popup.IsTurningPage)
            return;
        if (!popup.isOnDiscoverMode)
        {
            AddUiSound(SoundArchieve.inst.uiMenuUp);
            popup.riftDiscover.Text = string.Format(LM.Get("UI_DISCOVER_NEW_RIFTS"), sim.GetRiftCountWillDiscover());
            popup.OpenDiscover();
            return;
        }
        popup.DoLevelUp(sim);
        command = new UiCommandDiscoverNextRiftChallenges();
        // The first of the new rifts will be the active one.
        panelHubModeSetup.challengeIndexChanged = true;
    }
}
