using Engine.Scene;

namespace Ui;

// Charms in a running rift: the fan that opens the draft, the draft, and the row of those at work.
public partial class UiManager
{
    private Shown<int> shownSelections;
    private bool canDraftCharm;

    private Node LayOutRunningCharms()
    {
        charmEffectsPanel = new CharmEffectsPanel();
        charmSelectWidget = new CharmSelectWidget();
        return new Node("Charms") { Anchor = Anchor.Fill, Children = { charmEffectsPanel.Node, charmSelectWidget.Node.FromBottom(111f, 288f) } };
    }

    private void InitPanelCharmSelect()
    {
        panelCharmSelect.onCharmSelect = Button_OnCharmDraftSelected;
        charmSelectWidget.button.onClick = () => GoTo(UiState.CHARM_SELECTING, SoundArchieve.inst.uiWorldUpgrade);
    }

    private void OpenCharmDraft()
    {
        command = new UiCommandGetNextCharmDraft();
        // There may be fewer charms than places.
        panelCharmSelect.count = sim.GetNextCharmEffects(sim.GetWorld(GameMode.RIFT).GetCharmSelectionNum())!.Count;
        panelCharmSelect.HideCards();
        panelCharmSelect.DoBringCards();
        panelCharmSelect.selectedIndex = -1;
        OpenRun(UiState.CHARM_SELECTING, SubContent.CHARM_SELECTING);
    }

    private void UpdatePanelCharmSelect()
    {
        panelCharmSelect.selectButton.interactable = panelCharmSelect.selectedIndex != -1;
        // Another request may have taken the place of the one that deals.
        if (!sim.isActiveWorldPaused && !HasCommand())
            command = new UiCommandGetNextCharmDraft();
        if (sim.GetWorld(GameMode.RIFT).activeChallenge is not ChallengeRift { nextCharmDraftEffects: { } draft })
            return;
        for (int i = 0; i < draft.Count; i++)
            UpdateCharmOptionCard(draft[i], panelCharmSelect.charmOptionCards[i], true);
    }

    public void Button_OnCharmDraftSelected(int index)
    {
        if (index == -1)
            return;
        Engine.Widgets.Image icon = panelCharmSelect.charmOptionCards[index].charmCard.charmIcon;
        charmEffectsPanel.DoCharmGoAnimation(icon.Picture, icon.Position, CharmEffectsPanel.GetWidgetPosition(charmEffectsPanel.charmEffectWidgets.Count));
        command = new UiCommandSelectCharmOffer { index = index };
        GoTo(UiState.NONE, SoundArchieve.inst.uiWorldUpgrade);
    }

    private void UpdateCharmEffectsPanel()
    {
        bool isRift = sim.currentGameMode == GameMode.RIFT;
        charmEffectsPanel.Node.Active = charmSelectWidget.Node.Active = isRift;
        if (!isRift || sim.activeWorld.activeChallenge is not ChallengeRift rift)
            return;
        // Another finger may have led away from the draft.
        if (sim.isActiveWorldPaused && !HasCommand())
            command = new UiCommandSetPauseState { isPaused = false };
        UpdateFan(rift);
        UpdateRunningCharms(rift.charmBuffs);
    }

    private void UpdateFan(ChallengeRift rift)
    {
        CharmSelectWidget fan = charmSelectWidget;
        if (shownSelections.Changes(rift.numCharmSelection))
        {
            canDraftCharm = sim.CanDraftCharm();
            fan.button.text!.Text = GameMath.GetDoubleString(rift.numCharmSelection);
        }
        fan.button.interactable = rift.numCharmSelection > 0 && rift.state == Challenge.State.ACTION && canDraftCharm;
        int cards = sim.activeWorld.GetCharmSelectionNum();
        if (cards != fan.cardCount)
        {
            fan.SetCardCount(cards);
            fan.DoActivity(fan.button.interactable, 0.7f);
        }
        if (fan.isActive != fan.button.interactable)
            fan.DoActivity(fan.button.interactable, 0f);
        if (fan.lastNumCount != rift.numCharmSelection)
        {
            fan.lastNumCount = rift.numCharmSelection;
            fan.DoAddAnimation();
        }
        fan.fill.FillAmount = 1f - rift.charmSelectionAddTimer / ChallengeRift.DUR_CHARM_SELECTION_ADD;
    }

    private void UpdateRunningCharms(List<CharmBuff> buffs)
    {
        CharmEffectsPanel row = charmEffectsPanel;
        // The one on its way has no place in the row yet.
        int shown = Math.Max(0, buffs.Count - (row.isAnimatingNewCharm ? 1 : 0));
        if (row.charmEffectWidgets.Count != shown)
        {
            row.FillWidgets(shown);
            row.CalculatePositions();
        }
        if (row.activateIndex != -1)
        {
            buffs[row.activateIndex].AddProgress(1f);
            row.activateIndex = -1;
        }
        for (int i = 0; i < shown; i++)
            UpdateRunningCharm(row.charmEffectWidgets[i], buffs[i]);
    }

    private void UpdateRunningCharm(CharmEffectWidget widget, CharmBuff buff)
    {
        const float FADES_FROM = 0.7f, RISES_UNTIL = 0.3f, RESTING = 0.3f;
        bool isActive = buff.state == CharmBuffState.ACTIVE;
        widget.SetIcon(spritesCharmEffectIcon[buff.charmData.baseData.id]);
        widget.glowImage.Active = isActive;
        if (!isActive)
        {
            widget.DisableEmitter();
            Utility.SetImageAlpha(widget.baseIcon, RESTING);
            widget.SetFill(buff.progress);
            return;
        }
        float rate = buff.GetActivationStateRate();
        if (rate < FADES_FROM)
            widget.EnableEmitter();
        else
            widget.DisableEmitter();
        widget.SetFill(1f);
        Utility.SetImageAlpha(widget.baseIcon, GetActivationValue(rate, 0f, FADES_FROM) * 0.5f + RESTING);
        Utility.SetImageAlpha(widget.glowImage, GetActivationValue(rate, RISES_UNTIL, FADES_FROM));
    }
}
