using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>All artifacts in their cups, to look at, craft, pin and switch off.</summary>
public partial class PanelArtifactScroller : VhoBehaviour
{
    public const int artifactsCollumnCount = 5;

    public const float collumntGap = 150f;
    public const float rowGap = 220f;
    public const float startXOffset = 300f;
    public const float startYOffset = 160f;
    public const float ScrollPositionAnimDur = 0.1f;

    public ButtonUpgradeAnim craftButton;

    /// <summary>Floats over the first locked slot.</summary>
    public ButtonUpgradeAnim buttonUnlockSlot;

    public ScrollView scrollRect;
    public Node artifactsParent;

    /// <summary>Shown instead of the list while the mythical tab is locked.</summary>
    public Node noMythicalParent;

    public GameButton buttonInfo, buttonTabRegular, buttonTabMythical;
    public Image mythicalTabLockIcon;
    public Label textQpAmount, textQpLabel, textMaxQpAmount, textMaxQpLabel, textCraftNewArtifacts, textMythicalHint;
    public Node tabButtonsParent;
    public List<ButtonArtifact> buttonArtifacts = [];
    public PanelSelectedArtifact panelSelectedArtifact;

    /// <summary>A place in the shown list; -1 for none.</summary>
    public int selectedArtifactIndex;

    /// <summary>Its pin was just changed, so it stands somewhere else now.</summary>
    public Artifact? pinnedArtifact;

    public bool isLookingAtMythical, unlockButtonWaitingForConfirm;

    /// <summary>How many artifacts the list showed when it was last filled.</summary>
    public int artifactCount;

    public bool isAnimatingQp;
    public double qpToShow;
    public float scrollPositionTarget, scrollPositionOrigin = 1.1f, scrollPositionAnimTime;

    public override void Register() => AddToUpdates();

    public void InitStrings()
    {
        buttonUnlockSlot.textDown.Text = LM.Get("UI_ARTIFACTS_UNLOCK_SLOT");
        textCraftNewArtifacts.Text = LM.Get("UI_ARTIFACTS_CRAFT_DESC");
        craftButton.textDown.Text = LM.Get("UI_ARTIFACTS_CRAFT");
        textQpLabel.Text = LM.Get("UI_ARTIFACTS_QP") + "    " + LM.Get("UI_ARTIFACTS_TOTAL_QP");
        buttonTabMythical.text!.Text = LM.Get("UI_ARTIFACTS_MYTHICAL_ATT");
        buttonTabRegular.text!.Text = LM.Get("UI_ARTIFACTS_REGULAR");
        textMaxQpLabel.Text = LM.Get("UI_ARTIFACTS_QP") + "    " + LM.Get("UI_ARTIFACTS_QP_PER_ARTIFACT");
    }

    public void CreateArtifactButtons(int count)
    {
        Utility.FillUiElementList(static () => new ButtonArtifact(), artifactsParent, count, buttonArtifacts);
        artifactsParent.Add(panelSelectedArtifact.Node, buttonUnlockSlot.Node);
    }

    public void SetButtonEvents()
    {
        for (int i = 0; i < buttonArtifacts.Count; i++)
        {
            int index = i;
            buttonArtifacts[i].gameButton.onClick = () => Button_OnArtifactSelected(index);
        }
    }

    public void CalculatePositions()
    {
        for (int i = 0; i < buttonArtifacts.Count; i++)
            Place(i, 0f);
    }

    /// <summary>Opens the panel below a slot's row, which moves all later rows down; -1 closes it.</summary>
    public void SetSelected(int index, float gap)
    {
        panelSelectedArtifact.Node.Active = index >= 0;
        if (index < 0)
        {
            CalculatePositions();
            return;
        }
        int firstMoved = index / artifactsCollumnCount * artifactsCollumnCount + artifactsCollumnCount;
        for (int i = 0; i < buttonArtifacts.Count; i++)
            Place(i, i >= firstMoved ? gap : 0f);
        Vector2 slot = buttonArtifacts[index].Node.At;
        panelSelectedArtifact.Node.At = new Vector2(0f, slot.Y - 100f);
        panelSelectedArtifact.PointTo(slot.X);
        rail.Y = railY - gap;
    }

    private void Place(int i, float gap)
    {
        int row = i / artifactsCollumnCount;
        float y = -row * rowGap - startYOffset - gap;
        buttonArtifacts[i].Node.At = new Vector2(i % artifactsCollumnCount * collumntGap - startXOffset, y);
        if (i % artifactsCollumnCount == 0)
            shelves[row].Y = y + SHELF_BELOW_SLOT;
    }

    /// <summary>Only rows that hold something have a shelf.</summary>
    public void ShowShelves(int numSlots)
    {
        // The button for the next slot may stand below the last shelf.
        rail.Y = railY = SHELF_BELOW_SLOT - startYOffset - numSlots / artifactsCollumnCount * rowGap - RAIL_BELOW_SHELF;
        for (int row = 0; row < shelves.Length; row++)
            shelves[row].Active = row * artifactsCollumnCount < numSlots;
    }

    public void FocusOnArtifact(int index)
    {
        scrollPositionOrigin = scrollRect.Content!.Y;
        scrollPositionTarget = MathF.Max(0f, MathF.Min(rowGap * (index / artifactsCollumnCount) + 460f, scrollRect.Content.Height - scrollRect.Height));
        scrollPositionAnimTime = 0f;
    }

    public void SetScrollPosition(float pos) => scrollRect.Content!.Y = pos;

    public void ScrollToTop()
    {
        scrollRect.Stop();
        scrollPositionAnimTime = float.PositiveInfinity;
        SetScrollPosition(0f);
    }

    public void CalculateContentSize(int count) => scrollRect.Content!.Height = count / artifactsCollumnCount * rowGap + startYOffset + 1200f;

    /// <summary>Without tabs the list begins right below the header.</summary>
    public void ShowTabs(bool isShown)
    {
        tabButtonsParent.Active = isShown;
        scrollRect.OffsetMax = new Vector2(0f, isShown ? -TOP_WITH_TABS : -TOP_WITHOUT_TABS);
    }

    public void SetCraftButton(string costString, bool canCraft, bool canAffordCraft)
    {
        if (UiManager.stateJustChanged)
            craftButton.textUp.Text = costString;
        craftButton.openWarningPopup = craftButton.fakeDisabled = !canCraft;
        craftButton.textUpCantAffordColorChangeForced = !canAffordCraft;
        craftButton.textDownCantAffordColorChangeForced = !canCraft;
    }

    public void SetRerollButton(string costString, bool interactable)
    {
        if (UiManager.stateJustChanged)
            panelSelectedArtifact.buttonReroll.textUp.Text = costString;
        panelSelectedArtifact.buttonReroll.gameButton.interactable = interactable;
    }

    public Vector3 GetSelectedArtifactPosition() => GetSelectedArtifactStone().Position;

    public Node GetSelectedArtifactStone() => GetSelectedArtifactButton().artifactStone.Node;

    public ButtonArtifact GetSelectedArtifactButton() => buttonArtifacts[selectedArtifactIndex];

    /// <summary>Counts the total quality up to what it is now.</summary>
    public void StartQpAnimation(double v)
    {
        if (isAnimatingQp)
            return;
        isAnimatingQp = true;
        float size = textQpAmount.FontSize;
        new Sequence()
            .Append(Tweens.To(() => (float)qpToShow, value => qpToShow = value, (float)v, 1f).Ease(Ease.Linear))
            .Append(Tweens.To(() => textQpAmount.FontSize, value => textQpAmount.FontSize = value, size + 15f, 0.4f).Ease(Ease.Linear))
            .Wait(0.3f)
            .Append(Tweens.To(() => textQpAmount.FontSize, value => textQpAmount.FontSize = value, size, 0.2f).Ease(Ease.Linear))
            .OnComplete(() => isAnimatingQp = false)
            .Start();
    }

    public override void VhoUpdate(float dt)
    {
        if (scrollPositionAnimTime > ScrollPositionAnimDur)
            return;
        scrollPositionAnimTime += dt;
        SetScrollPosition(GameMath.Lerp(scrollPositionOrigin, scrollPositionTarget, Math.Clamp(scrollPositionAnimTime / ScrollPositionAnimDur, 0f, 1f)));
    }

    private void Button_OnArtifactSelected(int index)
    {
        UiManager.stateJustChanged = true;
        if (selectedArtifactIndex == index)
        {
            if (!buttonArtifacts[index].gameButton.isSecondClick)
                selectedArtifactIndex = -1;
        }
        else
        {
            // The lesson talks from where the list would glide to.
            if (TutorialManager.artifactsTab == TutorialManager.ArtifactsTab.FIN)
                FocusOnArtifact(index);
            selectedArtifactIndex = index;
        }
        UiManager.AddUiSound(SoundArchieve.inst.uiArtifactSlotSelect);
    }
}
