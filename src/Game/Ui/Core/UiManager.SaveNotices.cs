namespace Ui;

// Troubles with the save that the player must know of.
public partial class UiManager
{
    // A full disk is told once, not after every try.
    private bool isSaveFailureTold;

    /// <summary>Fills the general popup with what happened to a save, if anything did.</summary>
    private bool CheckSaveNotices()
    {
        if (SaveLoadManager.setAsideFile is { } file)
        {
            SaveLoadManager.setAsideFile = null;
            Tell("UI_SAVE_SET_ASIDE_HEADER", string.Format(LM.Get("UI_SAVE_SET_ASIDE"), file));
            return true;
        }
        if (SaveLoadManager.hasSaveFailed == isSaveFailureTold)
            return false;
        isSaveFailureTold = SaveLoadManager.hasSaveFailed;
        if (isSaveFailureTold)
            Tell("UI_SAVE_FAILED_HEADER", LM.Get("UI_SAVE_FAILED"));
        return isSaveFailureTold;
    }

    private void Tell(string header, string body) =>
        panelGeneralPopup.SetDetails(PanelGeneralPopup.State.NONE, LM.Get(header), body, false, () => GoTo(UiState.NONE, SoundArchieve.inst.uiTabSwitch), LM.Get("UI_OKAY"));
}
