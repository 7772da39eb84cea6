using System.Runtime.InteropServices;

namespace Ui;

// The player's own save: where it lies, the account beside it, and a new beginning.
public partial class UiManager
{
    private const int SECRET_TAPS = 3;

    private void BackToOptions() => GoTo(UiState.HUB_OPTIONS, SoundArchieve.inst.uiTabSwitch);

    public void OnClickedCloudSave()
    {
        if (StoreManager.IsAuthed())
            AskAboutCloud(BackToOptions, "UI_OKAY", SignOut, "UI_OPTIONS_SIGN_OUT");
        else
            AskAboutCloud(SignIn, "UI_OPTIONS_SIGN_IN", BackToOptions, "UI_CANCEL");
    }

    private void AskAboutCloud(GameButton.VoidFunc onYes, string yes, GameButton.VoidFunc onNo, string no)
    {
        panelGeneralPopup.SetDetails(PanelGeneralPopup.State.OPTIONS, LM.Get("OPTIONS_CLOUD"), "", true, onYes, LM.Get(yes), onNo, LM.Get(no));
        CloudScene scene = panelGeneralPopup.cloudScene;
        scene.textFolderIs.Text = LM.Get("OPTIONS_CLOUD_FOLDER");
        scene.textFolder.Text = Outside.CloudFolder;
        scene.textWrittenIs.Text = LM.Get("OPTIONS_CLOUD_WRITTEN");
        scene.textWritten.Text = sim.lastSaveTime == 0 ? "–" : new DateTime(sim.lastSaveTime, DateTimeKind.Utc).ToLocalTime().ToString("g", LM.culture);
        scene.textSignIn.Text = string.Format(LM.Get("OPTIONS_CLOUD_DESC"), GetStoreNameString());
        panelGeneralPopup.ShowCloud();
        GoTo(UiState.GENERAL_POPUP, SoundArchieve.inst.uiTabSwitch);
    }

    private void SignOut()
    {
        Main.dontTryAuth = true;
        sim.activeWorld.shouldSoftSave = true;
        StoreManager.LogOut();
        PlayfabManager.Login(() => { }, true);
        BackToOptions();
    }

    private void SignIn()
    {
        StoreManager.Authenticate(true, () =>
        {
            if (StoreManager.IsAuthed())
            {
                Main.dontTryAuth = false;
                // Nobody heard of what was earned meanwhile.
                PlayerStats.CheckAchievements();
            }
            sim.activeWorld.shouldSoftSave = true;
            PlayfabManager.Login(() => { }, true);
        });
        BackToOptions();
    }

    /// <summary>The player's choice not to use the platform's account at all.</summary>
    public void OnClickedStoreAuthOnOff()
    {
        Main.dontStoreAuthenticate = !Main.dontStoreAuthenticate;
        if (Main.dontStoreAuthenticate)
            StoreManager.LogOut();
        else
            StoreManager.Authenticate(true, () => PlayfabManager.Login(() => { }, true));
        AddSwitchSound();
    }

    // A click on yes does nothing: it has to be held.
    public void OnClickedDeleteSave()
    {
        string question = LM.Get("OPTIONS_HARD_RESET_DESC");
        if (Outside.IsCloudShared)
            question = LM.Get("OPTIONS_HARD_RESET_SHARED") + "\n" + question;
        panelGeneralPopup.hasLoss = true;
        panelGeneralPopup.SetDetails(
            PanelGeneralPopup.State.HARD_RESET, LM.Get("OPTIONS_HARD_RESET"), question, true, () => { }, LM.Get("UI_YES"), BackToOptions, LM.Get("UI_NO"), -60f);
        panelGeneralPopup.trashScene.textFolder.Text = SaveLoadManager.SetAsideFolder ?? "";
        GoTo(UiState.GENERAL_POPUP, SoundArchieve.inst.uiTabSwitch);
    }

    /// <summary>Three quick taps on the version tell what support wants to know.</summary>
    public void OnClickedSecretButton()
    {
        hubOptions.secret++;
        hubOptions.secretTimer = 0f;
        if (hubOptions.secret < SECRET_TAPS)
            return;
        string body = Cheats.version + "\n" + string.Concat((PlayfabManager.allPlayfabIds ?? []).Select(id => id + "\n")) + RuntimeInformation.OSDescription;
        panelGeneralPopup.SetDetails(PanelGeneralPopup.State.OPTIONS, "SHHH THIS IS A SECRET", body, false, BackToOptions, LM.Get("UI_OKAY"));
        state = UiState.GENERAL_POPUP;
    }
}
