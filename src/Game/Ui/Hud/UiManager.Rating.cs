/*
 * Fills the general popup with the question for a rating: yes opens the store page and then closes
 * the popup, no only closes it.
 */
namespace Ui;

// Asks for a review in the store.
public partial class UiManager
{
    private void SetRatePopup() => panelGeneralPopup.SetDetails(
        PanelGeneralPopup.State.NONE, LM.Get("UI_RANK"), LM.Get("UI_RANK_DESC"), true,
        () =>
        {
            GoToStorePage();
            GoTo(UiState.NONE, SoundArchieve.inst.uiTabSwitch);
        },
        LM.Get("UI_YES"),
        () => GoTo(UiState.NONE, SoundArchieve.inst.uiTabSwitch),
        LM.Get("UI_NO"));
}
