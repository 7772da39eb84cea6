using Engine.Host;

namespace Ui;

// Questions that the program itself asks: updates, a present, notices, the cloud.
public partial class UiManager
{
    private const float TOO_SOON = 0.1f;
    private const float LONGEST_HOLD_STEP = 0.1f;

    /// <summary>Seconds in which a tap may still have been meant for the battle that a question covers.</summary>
    private const float STRAY_TAPS = 0.5f;

    /// <summary>Until a present that the backend did not confirm is offered again.</summary>
    private const float TIME_TO_OFFER_AGAIN = 60f;

    private const int HEROES_BEFORE_NOTICES = 3;

    private static bool everShownPlayfabCustomLoginWarningBefore;

    public bool acceptingServerReward;

    private double rewardPausesUntil;

    // Once a run of the program: else the question would come back a second after every answer, and keep presents away.
    private bool isUpdateOffered;

    private bool IsPresentDue => Main.rewardToClaim != null && Clock.UnscaledTime >= rewardPausesUntil;

    /// <summary>The game's page in a store; empty where there is none, and then nothing leads there.</summary>
    public static string StorePage => Outside.Settings.Get("link.store", "");

    public static string GetStoreNameString() => LM.Get("UI_GOOGLE_PLAY");

    private static void GoToStorePage() => Outside.Links.Open(StorePage);

    private UiState? CheckLoginWarning()
    {
        if (!showPlayfabCustomLoginWarning || state != UiState.NONE)
            return null;
        showPlayfabCustomLoginWarning = false;
        if (everShownPlayfabCustomLoginWarningBefore || Main.dontStoreAuthenticate)
            return null;
        everShownPlayfabCustomLoginWarningBefore = true;
        Ask("OPTIONS_CLOUD", string.Format(LM.Get("PLAYFAB_CUSTOM_LOGIN_WARNING"), GetStoreNameString()), "UI_CONNECT", ConnectCloud, "UI_IGNORE", null);
        return UiState.GENERAL_POPUP;
    }

    /// <summary>Fills the general popup with the most urgent question, if there is any.</summary>
    private bool CheckPeriodicPopups()
    {
        if (StorePage.Length > 0)
        {
            if (PlayfabManager.optionalUpdate && !isUpdateOffered)
            {
                isUpdateOffered = true;
                Ask("OPTIONAL_UPDATE_HEAD", string.Format(LM.Get("OPTIONAL_UPDATE_DESC"), PlayfabManager.titleData.latestVersion), "UI_ACCEPT", GoToStorePage, "UI_IGNORE", null);
                return true;
            }
            if (sim.shouldAskForRate && !PlayfabManager.optionalUpdate)
            {
                sim.shouldAskForRate = false;
                sim.askedForRate = true;
                SetRatePopup();
                return true;
            }
        }
        if (IsPresentDue)
        {
            panelServerReward.timer = 0f;
            panelGeneralPopup.SetDetails(PanelGeneralPopup.State.SERVER_REWARD, Main.rewardToClaim!.title, "", false, OnClickedAcceptServerReward, LM.Get("UI_ACCEPT"));
            panelServerReward.Refresh();
            acceptingServerReward = false;
            return true;
        }
        if (StoreManager.askedToAllowNotifications || StoreManager.areNotificationsAllowed
            || !TutorialManager.IsShopTabUnlocked() || sim.unlockedHeroIds.Count < HEROES_BEFORE_NOTICES)
            return false;
        Ask("NOTIFICATIONS", LM.Get("NOTIFICATIONS_ALLOW_BODY"), "UI_YES", AllowNotifications, "UI_NO", () => StoreManager.askedToAllowNotifications = true);
        return true;
    }

    private void Ask(string header, string body, string yes, Action onYes, string no, Action? onNo)
    {
        panelGeneralPopup.SetDetails(PanelGeneralPopup.State.NONE, LM.Get(header), body, true, Read(() => Answer(onYes)), LM.Get(yes), Read(() => Answer(onNo)), LM.Get(no));

        void Answer(Action? action)
        {
            action?.Invoke();
            GoTo(UiState.NONE, SoundArchieve.inst.uiTabSwitch);
        }
    }

    /// <summary>Whoever taps on the battle has not read what comes up under his finger: such taps answer nothing.</summary>
    private static GameButton.VoidFunc Read(Action answer)
    {
        double openedAt = Clock.UnscaledTime;
        return () =>
        {
            if (Clock.UnscaledTime - openedAt >= STRAY_TAPS)
                answer();
        };
    }

    private static void ConnectCloud() => StoreManager.Authenticate(true, () =>
    {
        if (StoreManager.IsAuthed())
            PlayfabManager.Login(() => { }, true);
        else
            StoreManager.Authenticate(true, () => PlayfabManager.Login(() => { }, true));
    });

    private static void AllowNotifications()
    {
        StoreManager.areNotificationsAllowed = StoreManager.askedToAllowNotifications = true;
        StoreManager.mineNotifications = StoreManager.specialOffersNotifications = true;
        StoreManager.freeChestsNotifications = StoreManager.sideQuestNotifications = true;
        StoreManager.RegisterForNotifications();
    }

    private void OnClickedAcceptServerReward()
    {
        if (panelServerReward.timer < TOO_SOON || acceptingServerReward)
            return;
        acceptingServerReward = true;
        command = new UiCommandServerRewardCollect { onFailed = OfferRewardLater };
    }

    private void OfferRewardLater()
    {
        acceptingServerReward = false;
        rewardPausesUntil = Clock.UnscaledTime + TIME_TO_OFFER_AGAIN;
        if (state == UiState.GENERAL_POPUP && panelGeneralPopup.state == PanelGeneralPopup.State.SERVER_REWARD)
            state = UiState.NONE;
    }

    private void OnClickedUpdateRequiredOkay()
    {
        if (panelUpdateRequired.timer < TOO_SOON || panelUpdateRequired.gameButton.isSecondClick)
            return;
        GoToStorePage();
        PlayfabManager.SendPlayerEvent("UPDATE_CLICKED", [], sim, true);
    }

    private void UpdateGeneralPopup(float dt)
    {
        switch (panelGeneralPopup.state)
        {
            case PanelGeneralPopup.State.SERVER_REWARD:
                panelServerReward.timer += dt;
                if (Main.rewardToClaim == null)
                {
                    state = UiState.NONE;
                    acceptingServerReward = false;
                }
                break;
            case PanelGeneralPopup.State.HARD_RESET:
                UpdateHardReset(dt);
                break;
            case PanelGeneralPopup.State.HUB_DAILY_SKIP:
                UpdateSkipQuestion();
                break;
        }
    }

    private void UpdateHardReset(float dt)
    {
        GameButton yes = panelGeneralPopup.buttonYes;
        // A click while the program hangs must not count as a long press.
        panelGeneralPopup.timer = yes.isDown && yes.isHovering ? panelGeneralPopup.timer + MathF.Min(dt, LONGEST_HOLD_STEP) : 0f;
        if (panelGeneralPopup.timer >= PanelGeneralPopup.period)
        {
            Main.hardReset = true;
            GoTo(UiState.HUB_OPTIONS, SoundArchieve.inst.uiTabSwitch);
            yes.isDown = false;
        }
        panelGeneralPopup.SetViewContinuous();
    }
}
