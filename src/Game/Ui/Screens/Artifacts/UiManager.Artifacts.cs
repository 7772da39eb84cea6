using Engine.Drawing;
using Engine.Scene;

namespace Ui;

// The list of artifacts, which the artifacts tab and the hub's page share.
public partial class UiManager
{
    private const int MAX_OFFERED_SLOTS = 35;
    private const int ARTIFACT_BUTTONS = 40;

    private List<Artifact> shownArtifacts = [];
    private Shown<double> shownTotalQuality, shownMaxQuality, shownSlotCost;

    private void InitArtifactScroller()
    {
        PanelArtifactScroller list = panelArtifactScroller;
        list.buttonArtifacts = [];
        list.CreateArtifactButtons(ARTIFACT_BUTTONS);
        list.CalculatePositions();
        list.CalculateContentSize(GetNumShownSlots());
        list.SetButtonEvents();
        RegisterObjects(list.artifactsParent);
        list.buttonTabRegular.onClick = () => OpenArtifactTab(false);
        list.buttonTabMythical.onClick = () => OpenArtifactTab(true);
        list.craftButton.gameButton.onClick = OnClickedArtifactCraft;
        list.buttonUnlockSlot.gameButton.onClick = OnClickedArtifactsUnlockSlot;
        list.panelSelectedArtifact.buttonEnableDisable.gameButton.onClick = OnClickedArtifactsEnableDisable;
        list.panelSelectedArtifact.buttonPin.onClick = OnClickedArtifactPin;
        panelArtifactsCraft.imageBoilerArfitactsScreen = list.imageBoiler;
        panelHubartifacts.artifactScroller = list;
        list.buttonInfo.onClick = OnClickedArtifactsInfo;
        PanelArtifactsInfo.uiManager = this;
        panelArtifactsInfo.buttonClose.onClick = () => GoTo(panelArtifactsInfo.stateToReturn, SoundArchieve.inst.uiMenuBack);
    }

    private int GetNumShownSlots() => panelArtifactScroller.isLookingAtMythical ? sim.numArtifactSlotsMythical : sim.numArtifactSlots;

    private void OpenArtifactTab(bool isMythical)
    {
        panelArtifactScroller.selectedArtifactIndex = -1;
        panelArtifactScroller.isLookingAtMythical = isMythical;
        stateJustChanged = true;
        AddUiSound(SoundArchieve.inst.uiTabSwitch);
        panelArtifactScroller.CalculateContentSize(GetNumShownSlots());
        // Nobody sees a button without its price.
        panelArtifactScroller.ScrollToTop();
    }

    private void SetArtifactScrollParent(int index)
    {
        (Node? parent, float top, float bottom) = index switch
        {
            1 => (gameplayArtifactsTabParent, 0f, 10f),
            2 => (panelHubartifacts.Node, 88f, -1f),
            _ => (null, 0f, 0f),
        };
        Node list = panelArtifactScroller.Node;
        if (parent == null || list.Parent == parent)
            return;
        list.Parent = parent;
        // Only the hub's wall lies farther back.
        list.SiblingIndex = index - 1;
        Utility.SetTopDelta(list, top);
        Utility.SetBottomDelta(list, bottom);
    }

    private void UpdateArtifactScroll()
    {
        PanelArtifactScroller list = panelArtifactScroller;
        UpdateArtifactTabs(list);
        int numSlots = GetNumShownSlots();
        if (stateJustChanged)
            shownArtifacts = list.isLookingAtMythical ? sim.GetMythicalArtifacts() : sim.GetSortedRegularArtifacts();
        UpdateCraftButton(list);
        if (list.pinnedArtifact != null)
        {
            list.selectedArtifactIndex = shownArtifacts.IndexOf(list.pinnedArtifact);
            list.FocusOnArtifact(list.selectedArtifactIndex);
            list.pinnedArtifact = null;
            stateJustChanged = true;
        }
        UpdateArtifactHeader(list);
        if (stateJustChanged)
            FillArtifactSlots(list, numSlots);
        else if (list.selectedArtifactIndex >= 0 && list.selectedArtifactIndex < shownArtifacts.Count)
            UpdateRerollButton(list, shownArtifacts[list.selectedArtifactIndex]);
    }

    private void UpdateArtifactTabs(PanelArtifactScroller list)
    {
        bool hasSlots = sim.numArtifactSlotsMythical > 0;
        bool hasTabs = hasSlots || sim.HasMythicalTabHint();
        bool isLocked = hasTabs && !hasSlots;
        if (!hasTabs && list.isLookingAtMythical)
        {
            list.isLookingAtMythical = false;
            list.CalculateContentSize(sim.numArtifactSlots);
            stateJustChanged = true;
        }
        list.mythicalTabLockIcon.Active = isLocked;
        list.buttonTabMythical.text!.Enabled = !isLocked;
        list.ShowTabs(hasTabs);
        bool isHinting = list.isLookingAtMythical && isLocked;
        list.scrollRect.Active = !isHinting;
        list.noMythicalParent.Active = isHinting;
        if (isHinting && stateJustChanged)
            list.textMythicalHint.Text = sim.GetMythicalHintString();
        list.buttonTabRegular.interactable = list.isLookingAtMythical;
        list.buttonTabMythical.interactable = !list.isLookingAtMythical;
    }

    private void UpdateCraftButton(PanelArtifactScroller list)
    {
        bool isMythical = list.isLookingAtMythical;
        double cost = isMythical ? sim.GetMythicalArtifactCraftCost() : sim.GetRegularArtifactCraftCost();
        // The last regular slot still has a price behind it.
        bool isMaxed = isMythical ? cost < 0 : sim.GetNumRegularArtifacts() >= Simulator.MAX_NUM_ARTIFACT_SLOTS;
        list.craftButton.iconUpType = isMaxed ? ButtonUpgradeAnim.IconType.NONE : ButtonUpgradeAnim.IconType.MYTHSTONES;
        string text = !stateJustChanged ? "" : isMaxed ? LM.Get("UI_HEROES_MAXED_OUT") : GameMath.GetDoubleString(cost);
        if (isMythical)
            list.SetCraftButton(text, sim.CanCraftMythicalArtifact(), sim.CanAffordMythicalArtifactCraft());
        else
            list.SetCraftButton(text, sim.CanCraftRegularArtifact(), isMaxed || sim.CanAffordRegularArtifactCraft());
    }

    private void UpdateArtifactHeader(PanelArtifactScroller list)
    {
        double total = list.isAnimatingQp ? list.qpToShow : sim.GetArtifactTotalQuality();
        if (shownTotalQuality.Changes(total))
            list.textQpAmount.Text = GameMath.GetDoubleString(total);
        if (shownMaxQuality.Changes(sim.GetMaxQualityPerArtifact()))
            list.textMaxQpAmount.Text = GameMath.GetDoubleString(sim.GetMaxQualityPerArtifact());
        double cost = sim.GetArtifactsUnlockSlotCost();
        bool canAfford = sim.CanCurrencyAfford(CurrencyType.CREDITS, cost);
        list.buttonUnlockSlot.gameButton.interactable = canAfford;
        if (shownSlotCost.Changes(cost))
            list.buttonUnlockSlot.textUp.Text = GameMath.GetDoubleString(cost);
        if (!canAfford)
            list.buttonUnlockSlot.isLevelUp = false;
    }

    private void FillArtifactSlots(PanelArtifactScroller list, int numSlots)
    {
        list.artifactCount = shownArtifacts.Count;
        int selected = list.selectedArtifactIndex;
        bool isOpen = selected >= 0 && selected < shownArtifacts.Count;
        if (selected < 0)
            list.SetSelected(-1, 0f);
        list.ShowShelves(numSlots);
        for (int i = 0; i < list.buttonArtifacts.Count; i++)
        {
            ButtonArtifact slot = list.buttonArtifacts[i];
            bool isFull = i < shownArtifacts.Count;
            slot.state = isFull ? ButtonArtifact.State.FULL : i < numSlots ? ButtonArtifact.State.EMPTY : ButtonArtifact.State.NONEXISTANT;
            slot.Node.Active = slot.state != ButtonArtifact.State.NONEXISTANT;
            slot.gameButton.interactable = isFull;
            slot.isSelected = i == selected;
            slot.imagePin.Active = isFull && !list.isLookingAtMythical && sim.IsArtifactPinned(shownArtifacts[i]) != -1;
            if (isFull)
                ShowArtifact(slot, shownArtifacts[i]);
            slot.SetDetails();
        }
        if (isOpen)
        {
            UpdateSelectedArtifact(list, shownArtifacts[selected]);
            list.panelSelectedArtifact.SetArtifactInfo(shownArtifacts[selected]);
            list.SetSelected(selected, list.panelSelectedArtifact.Node.Height + 50f);
        }
        PlaceUnlockButton(list, numSlots);
    }

    private static void ShowArtifact(ButtonArtifact slot, Artifact artifact)
    {
        ArtifactStone stone = slot.artifactStone;
        stone.imageIcon.Picture = GetEffectTypeSprite(artifact.GetCategoryType(), artifact.effects[0].GetType());
        stone.imageIcon.SetNativeSize();
        stone.imageStone.Color = stone.imageIcon.Color = artifact.IsEnabled() ? Color.White : Color.White.WithAlpha(0.5f);
        slot.qualityPointString = GameMath.GetDoubleString(artifact.GetQuality());
        slot.level = artifact.GetLevel();
    }

    private void UpdateSelectedArtifact(PanelArtifactScroller list, Artifact artifact)
    {
        PanelSelectedArtifact panel = list.panelSelectedArtifact;
        panel.buttonPin.Node.Active = sim.CanPinArtifact(artifact);
        panel.iconPinned.Active = sim.IsArtifactPinned(artifact) != -1;
        UpdateRerollButton(list, artifact);
    }

    // Mythstones come in while the list is open.
    private void UpdateRerollButton(PanelArtifactScroller list, Artifact artifact)
    {
        double cost = artifact.IsLegendaryPlus() ? artifact.GetUpgradeCost() : artifact.GetRerollCost();
        list.SetRerollButton(stateJustChanged ? GameMath.GetDoubleString(cost) : "", sim.mythstones.CanAfford(cost));
    }

    private void PlaceUnlockButton(PanelArtifactScroller list, int numSlots)
    {
        ButtonUpgradeAnim button = list.buttonUnlockSlot;
        button.Node.Active = !list.isLookingAtMythical && numSlots < MAX_OFFERED_SLOTS;
        button.Node.At = list.buttonArtifacts[numSlots].Node.At;
        if (button.gameButton.interactable)
            button.isLevelUp = list.unlockButtonWaitingForConfirm;
        else
            list.unlockButtonWaitingForConfirm = false;
    }

    public ButtonArtifact GetSelectedArtifactButton() => panelArtifactScroller.GetSelectedArtifactButton();

    /// <summary>The first tap arms the button, the second buys.</summary>
    public void OnClickedArtifactsUnlockSlot()
    {
        PanelArtifactScroller list = panelArtifactScroller;
        if (list.buttonUnlockSlot.gameButton.isSecondClick)
            return;
        list.unlockButtonWaitingForConfirm = !list.unlockButtonWaitingForConfirm;
        stateJustChanged = true;
        if (list.unlockButtonWaitingForConfirm)
        {
            AddUiSound(SoundArchieve.inst.uiArtifactSlotSelect);
            return;
        }
        command = new UiCommandArtifactsUnlockSlot { artifactScroller = list };
        AddUiSound(SoundArchieve.inst.uiArtifactSlotUnlock);
        sounds.Add(new SoundEventUiVariedVoiceSimple(SoundArchieve.inst.voAlchemistSlotUnlock, HeroIds.ALCHEMIST, 1f));
    }

    public void OnClickedArtifactsEnableDisable()
    {
        Artifact artifact = sim.GetMythicalArtifacts()[panelArtifactScroller.selectedArtifactIndex];
        if (!artifact.CanBeDisabled())
            return;
        command = new UiCommandEnableDisableArtifact { artifact = artifact };
        AddUiSound(SoundArchieve.inst.uiTabSwitch);
    }

    private void OnClickedArtifactPin()
    {
        PanelArtifactScroller list = panelArtifactScroller;
        if (list.isLookingAtMythical)
            return;
        Artifact artifact = sim.GetSortedRegularArtifacts()[list.selectedArtifactIndex];
        if (!sim.CanPinArtifact(artifact))
            return;
        AddUiSound(sim.IsArtifactPinned(artifact) == -1 ? SoundArchieve.inst.uiToggleOn : SoundArchieve.inst.uiToggleOff);
        list.pinnedArtifact = artifact;
        command = new UiCommandPinArtifact { artifact = artifact };
    }
}
