using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Which rift to play next, or once more; and the book that further ones are sealed in.</summary>
public partial class PanelRiftSelect : VhoBehaviour
{
    private const float DISCOVER_X = 180f;
    private const float SHARED_WIDTH = 300f;
    private const float SELECT_WIDTH = 350f;

    public GameButton buttonSelect, buttonDiscover, buttonClose;
    public Label headerText, remainingPointsToNextReardHint, rewardText, rewardBonusText;

    /// <summary>The rift quest: its bar, and what a full one pays.</summary>
    public Node aeonDustMissionParent;

    public RiftQuestSlider riftScoreProgresBar;

    /// <summary>Behind the dust: how far another win would fill the bar.</summary>
    public Scaler referenceSlider;

    /// <summary>In the list of all rifts.</summary>
    public int selectedRiftIndex = int.MinValue;

    public void InitStrings()
    {
        headerText.Text = LM.Get("UI_SELECT_RIFT");
        buttonDiscover.text!.Text = LM.Get("UI_DISCOVER");
        buttonSelect.text!.Text = LM.Get("UI_SELECT");
        remainingPointsToNextReardHint.Text = LM.Get("RIFT_AEON_DAILY_BONUS");
        riftDiscoverCost.Text = LM.Get("UI_DISCOVER_D_1");
        riftDiscoverBonuses.Text = LM.Get("UI_DISCOVER_D_4") + "\n- " + LM.Get("UI_DISCOVER_D_0") + "\n- " + LM.Get("UI_DISCOVER_D_2") + "\n- " + LM.Get("UI_DISCOVER_D_3");
        foreach (RiftOptionWidget row in riftOptionWidgets)
        {
            row.firstTimeRewardLabel.Text = LM.Get("RIFT_FIRST_TIME_REWARD");
            row.discoveryHintText.Text = LM.Get("UI_DISCOVER_HINT");
        }
    }

    public void OnSelecRift(int index)
    {
        selectedRiftIndex = index;
        foreach (RiftOptionWidget row in riftOptionWidgets)
            row.SetUnlselected();
    }

    public void Button_OnClickedRiftSelected(int slot)
    {
        UiManager.AddUiSound(SoundArchieve.inst.uiOpenTabClick);
        int index = slot + firstIndexOfEnabledItem;
        if (index == selectedRiftIndex)
            return;
        OnSelecRift(index);
        riftOptionWidgets[slot].SetSelected();
    }

    public void EnableDiscoverButton()
    {
        buttonDiscover.Node.Active = true;
        buttonDiscover.Node.X = DISCOVER_X;
        PlaceSelectButton(-DISCOVER_X, SHARED_WIDTH);
    }

    public void DisableDiscoverButton()
    {
        buttonDiscover.Node.Active = false;
        PlaceSelectButton(0f, SELECT_WIDTH);
    }

    private void PlaceSelectButton(float x, float width)
    {
        buttonSelect.Node.X = x;
        buttonSelect.Node.Width = width;
    }
}
