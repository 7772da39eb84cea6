namespace Ui;

// How an artifact is tried again.
public partial class UiManager
{
    private Shown<double> shownRerollCost;

    private void InitArtifactReroll()
    {
        panelArtifactsRerollWindow.uiManager = this;
        panelArtifactScroller.panelSelectedArtifact.buttonReroll.gameButton.onClick = OnClickedArtifactReroll;
        panelArtifactsRerollWindow.rerollButton.gameButton.onClick = OnClickedArtifactRerollAgain;
        panelArtifactsRerollWindow.rerollSelect.onClick = OnClickedNewArtifactSelect;
    }

    private void OpenReroll(UiState before)
    {
        panelArtifactScroller.qpToShow = sim.GetArtifactTotalQuality();
        panelArtifactsRerollWindow.SetSelectedArtifact(1);
        panelArtifactsRerollWindow.uistateToReturn = before;
        OpenOverArtifacts(UiState.ARTIFACTS_REROLL, before, SubContent.ARTIFACT_REROLL);
        SayReroll();
        sounds.Add(new SoundEventUiLooped(SoundArchieve.inst.uiAlchemyAmbient, HeroIds.ALCHEMY_AMBIENT, 1f));
    }

    private static void SayReroll() => sounds.Add(new SoundEventUiVariedVoiceSimple(SoundArchieve.inst.voAlchemistReroll, HeroIds.ALCHEMIST, 1f));

    /// <summary>A mythical artifact is raised where it stands; any other one is taken in hand.</summary>
    public void OnClickedArtifactReroll()
    {
        PanelArtifactScroller list = panelArtifactScroller;
        if (list.isLookingAtMythical)
        {
            command = new UiCommandArtifactUpgrade { index = list.selectedArtifactIndex };
        }
        else
        {
            Artifact artifact = sim.GetSortedRegularArtifacts()[list.selectedArtifactIndex];
            command = new UiCommandArtifactReroll { artifact = artifact };
            // It leaves the list before the model has answered.
            FillHand(panelArtifactsRerollWindow.artifactWidget1, artifact);
            panelArtifactsRerollWindow.InitReroll();
            zeroScrollViewContentY = false;
            state = UiState.ARTIFACTS_REROLL;
        }
        AddUiSound(SoundArchieve.inst.uiArtifactReroll);
    }

    public void OnClickedArtifactRerollAgain()
    {
        if (panelArtifactsRerollWindow.isAnimating)
            return;
        SayReroll();
        AddUiSound(SoundArchieve.inst.uiArtifactReroll);
        command = new UiCommandArtifactRerollInHand { index = panelArtifactsRerollWindow.selectedArtifact };
        panelArtifactsRerollWindow.RerollAgain();
    }

    public void OnClickedNewArtifactSelect()
    {
        ArtifactRerollWindow window = panelArtifactsRerollWindow;
        if (window.isAnimating || window.IsHasty)
            return;
        command = new UiCommandArtifactRerollSelect { handIndex = window.selectedArtifact };
        window.ArtifactSelected();
        panelArtifactScroller.unlockButtonWaitingForConfirm = false;
        panelArtifactScroller.selectedArtifactIndex = -1;
        UpdateArtifactScroll();
        window.DisableTargetArtifact();
        AddUiSound(SoundArchieve.inst.uiArtifactSlotSelect);
    }

    /// <summary>Back to the list, which counts up what the choice has changed.</summary>
    public void ReturnFromReroll()
    {
        zeroScrollViewContentY = false;
        panelArtifactScroller.StartQpAnimation(sim.GetArtifactTotalQuality());
        state = panelArtifactsRerollWindow.uistateToReturn;
    }

    private void UpdateArtifactsRerollScreen()
    {
        ArtifactRerollWindow window = panelArtifactsRerollWindow;
        if (window.updateDetails)
        {
            window.updateDetails = false;
            FillHand(window.artifactWidget1, sim.GetArtifactOnHand(0));
            FillHand(window.artifactWidget2, sim.GetArtifactOnHand(1));
        }
        if (sim.GetArtifactOnHand(window.selectedArtifact) is { } chosen)
        {
            window.rerollButton.gameButton.interactable = sim.CanAffordArtifactReroll(chosen);
            if (shownRerollCost.Changes(chosen.GetRerollCost()))
                window.rerollButton.textUp.Text = GameMath.GetDoubleString(chosen.GetRerollCost());
        }
        window.currencyTable.SetCurrency(sim.mythstones);
    }

    private static void FillHand(ArtifactWidget widget, Artifact? artifact)
    {
        if (artifact == null)
            return;
        ArtifactStone stone = widget.artifactStone;
        stone.imageIcon.Picture = GetEffectTypeSprite(artifact.GetCategoryType(), artifact.effects[0].GetType());
        stone.imageIcon.SetNativeSize();
        stone.PlaySpineAnim(artifact.GetLevel());
        widget.SetDetails(artifact);
    }
}
