namespace Ui;

// Troubles with the save that the player must know of.
public partial class UiManager
{
    // A full disk is told once, not after every try.
    private bool isSaveFailureTold;

    /// <summary>Fills the general popup with what happened to a save, if anything did. Nothing else is as urgent.</summary>
    private bool CheckSaveNotices()
    {
        if (state is not (UiState.NONE or UiState.HUB) || sim.activeWorld.isRainingGlory)
            return false;
        if (SaveLoadManager.setAsideFile is { } file)
        {
            SaveLoadManager.setAsideFile = null;
            Tell("UI_SAVE_SET_ASIDE_HEADER", string.Format(LM.Get("UI_SAVE_SET_ASIDE"), file));
            return true;
        }
        if (SaveLoadManager.replacedFile is { } own)
        {
            SaveLoadManager.replacedFile = null;
            Tell("UI_SAVE_SET_ASIDE_HEADER", string.Format(LM.Get("UI_SAVE_REPLACED"), own));
            return true;
        }
        if (SaveLoadManager.hasSaveFailed == isSaveFailureTold)
            return false;
        isSaveFailureTold = SaveLoadManager.hasSaveFailed;
        if (isSaveFailureTold)
            Tell("UI_SAVE_FAILED_HEADER", LM.Get("UI_SAVE_FAILED"));
        return isSaveFailureTold;
    }

    private void Tell(string header, string body)
    {
        UiState before = state;
        PanelGeneralPopup.State place = before == UiState.HUB ? PanelGeneralPopup.State.HUB : PanelGeneralPopup.State.NONE;
        panelGeneralPopup.SetDetails(place, LM.Get(header), body, false, Read(() => GoTo(before, SoundArchieve.inst.uiTabSwitch)), LM.Get("UI_OKAY"));
    }
}
