namespace Ui;

// What moves the tracks on and speaks for them. One lesson goes on at a time, until the player has done what it asks for,
// pressed its "Okay" or left the page on which that stood. A fight against a clock silences those of the run; then they hold
// back nothing outside the adventure. Those that can be left alone make room for news and other pages, and come back later.
public static partial class TutorialManager
{
    private const float LONGEST_TIME = 1000f;

    /// <summary>
    /// A fight against a clock has the player's eyes: the lessons of the run wait until it is over. Pages that he
    /// opens meanwhile stay free of them, and a lesson that he follows through its pages just then goes on.
    /// </summary>
    private static bool isRunHushed;

    /// <summary>
    /// A lesson has the player's attention: nothing else may open by itself, and the hub is shut. Those that only
    /// wait for something in a running battle have it while they speak.
    /// </summary>
    public static bool IsTeaching() => IsThereTutorialToFollow() || (outOfReach == null && ptActive && IsThereTutorialCurrently());

    /// <summary>A lesson is in progress, so no other begins.</summary>
    public static bool IsThereTutorialCurrently() =>
        IsTaughtNow()
        || (IsInAdventure && (IsTaughtInRun()
            || postPrestige is not (PostPrestige.BEFORE_BEGIN or PostPrestige.FIN)
            || fightBossButton is not (FightBossButton.BEFORE_BEGIN or FightBossButton.FIN)));

    /// <summary>Elsewhere, and between two runs, lessons that only wait for something in its battle hold back no other: a lost boss may stay there for good.</summary>
    private static bool IsInAdventure =>
        uiManager?.IsInHubMenus() != true && sim!.activeWorld.activeChallenge is ChallengeStandard { state: Challenge.State.ACTION };

    /// <summary>A lesson can be followed now: it doesn't wait for something in a running battle, or for the end of one.</summary>
    public static bool IsThereTutorialToFollow() => outOfReach == null && IsTaughtNow();

    private static bool IsTaughtNow() => IsTaughtElsewhere() || (!isRunHushed && IsTaughtInRun());

    private static bool IsTaughtInRun() =>
        artifactsTab is not (ArtifactsTab.BEFORE_BEGIN or ArtifactsTab.FIN)
        || shopTab is not (ShopTab.BEFORE_BEGIN or ShopTab.FIN)
        || prestige is not (Prestige.BEFORE_BEGIN or Prestige.FIN)
        || skillScreen is not (SkillScreen.BEFORE_BEGIN or SkillScreen.FIN)
        || gearScreen is not (GearScreen.BEFORE_BEGIN or GearScreen.FIN)
        || gearGlobalReminder is not (GearGlobalReminder.BEFORE_BEGIN or GearGlobalReminder.FIN)
        || runeScreen is not (RuneScreen.BEFORE_BEGIN or RuneScreen.FIN)
        || ringPrestigeReminder is not (RingPrestigeReminder.BEFORE_BEGIN or RingPrestigeReminder.FIN)
        || heroPrestigeReminder is not (HeroPrestigeReminder.BEFORE_BEGIN or HeroPrestigeReminder.FIN)
        || mythicalArtifactsTab is not (MythicalArtifactsTab.BEFORE_BEGIN or MythicalArtifactsTab.FIN)
        || trinketShop is not (TrinketShop.BEFORE_BEGIN or TrinketShop.FIN)
        || mineUnlock is not (MineUnlock.BEFORE_BEGIN or MineUnlock.FIN)
        || dailyUnlock is not (DailyUnlock.BEFORE_BEGIN or DailyUnlock.FIN)
        || dailyComplete is not (DailyComplete.BEFORE_BEGIN or DailyComplete.FIN)
        || trinketHeroTab == TrinketHeroTab.UNLOCKED;

    private static bool IsTaughtElsewhere()
    {
        if (first != First.FIN
            || modeTab is not (ModeTab.BEFORE_BEGIN or ModeTab.FIN)
            || riftsUnlock is not (RiftsUnlock.BEFORE_BEGIN or RiftsUnlock.FIN)
            || riftEffects is not (RiftEffects.BEFORE_BEGIN or RiftEffects.FIN)
            || firstCharm is not (FirstCharm.BEFORE_BEGIN or FirstCharm.FIN)
            || aeonDust is not (AeonDust.BEFORE_BEGIN or AeonDust.FIN)
            || repeatRifts is not (RepeatRifts.BEFORE_BEGIN or RepeatRifts.FIN)
            || allRiftsFinished is not (AllRiftsFinished.BEFORE_BEGIN or AllRiftsFinished.FIN)
            || charmHub == CharmHub.OPEN_COLLECTION)
            return true;
        // Some lessons wait until the player comes back to their screens.
        UiState? shown = uiManager?.state;
        return (charmHub is CharmHub.MESSAGE_1 or CharmHub.MESSAGE_2 && shown == UiState.HUB_CHARMS)
            || (firstCharmPack is not (FirstCharmPack.BEFORE_BEGIN or FirstCharmPack.FIN)
                && shown is UiState.HUB or UiState.HUB_SHOP or UiState.SHOP_CHARM_PACK_SELECT or UiState.SHOP_CHARM_PACK_OPENING)
            || (charmLevelUp is not (CharmLevelUp.BEFORE_BEGIN or CharmLevelUp.FIN)
                && shown is UiState.HUB or UiState.HUB_CHARMS or UiState.CHARM_INFO_POPUP);
    }

    /// <summary>Runs once a frame: moves the tracks on, and lets the first that has something to say speak.</summary>
    public static void SetTutorial(PanelTutorial panelTutorial, Taps taps, World activeWorld, UiManager ui, float dt)
    {
        if (timeCounter > LONGEST_TIME)
            timeCounter %= LONGEST_TIME;
        timeCounter += dt;
        pt = panelTutorial;
        uiManager = ui;
        AdvanceFirst(taps, activeWorld, dt);
        AdvanceTabs(dt);
        AdvanceRifts();
        AdvanceCharms(dt);
        AdvanceDust();
        // An "Okay" is not for those that a fight keeps silent.
        pressedOkay &= !isRunHushed;
        AdvanceScreens(dt);
        AdvanceTrinkets(dt);
        AdvanceReminders(dt);
        // Behind a closing curtain the player has left the fight already, however it ends.
        if (ui.state == UiState.NONE && !ui.panelTransitionSpine.willCallTransitionEvent)
            isRunHushed = ui.IsAgainstClock;

        ResetOutput();
        // A notice may come in the middle of a lesson.
        if (ui.state == UiState.GENERAL_POPUP || !UpdateCheckActiveOutput())
            ptActive = false;
        StandBesideFight();
        pt.imageCharacter.Picture = spriteTutoChar;
        pt.imageCharacter.At = spriteTutoCharPosition;
        OpenDeadEnd(dt);
        LiftWanted();
        pt.OpenClose(ptActive);
        pt.OpenCloseOkay(ptOkayActive);
        if (ptOkayActive && isSeen)
            toldFor += dt;
        pressedOkay = false;
    }

    private static void ResetOutput()
    {
        ptActive = true;
        ptOkayActive = false;
        spriteTutoChar = pt.spriteTutoCharGreenMan;
        spriteTutoCharPosition = DefaultCharacterPosition;
        // Words that were said on another page must not lie in the way on this one.
        pt.messageParent.TakesInput = false;
        pt.imageRingBg.Active = first is First.RING_OFFER or First.RING_CLAIMED;
        pt.imageArrow.Active = false;
        uiManager!.panelRing.canvasGroup.Alpha = 1f;
        uiManager.panelRing.imageRing.Active = true;
        ForgetMasks();
    }

    private static bool UpdateCheckActiveOutput() =>
        UpdateAndCheckActiveFirst()
        || UpdateAndCheckActiveModeTab()
        || (!isRunHushed && SpeakOfRun())
        || UpdateAndCheckRiftsUnlockComplete()
        || UpdateAndCheckRiftEffectsComplete()
        || UpdateAndCheckFirstCharmComplete()
        || UpdateAndCheckCharmHubComplete()
        || UpdateAndCheckFirstCharmPackComplete()
        || UpdateAndCheckCharmLevelUpComplete()
        || UpdateAndCheckAeonDustComplete()
        || UpdateAndCheckRepeatRiftsComplete()
        || UpdateAndCheckAllRiftsFinishedComplete();

    private static bool SpeakOfRun() =>
        UpdateAndCheckActiveShopTab()
        || UpdateAndCheckActiveArtifactsTab()
        || UpdateAndCheckActivePrestige()
        || (IsInAdventure && UpdateAndCheckActivePostPrestige())
        || UpdateAndCheckActiveSkillScreen()
        || (IsInAdventure && UpdateAndCheckActiveFightBossButton())
        || UpdateAndCheckActiveGearScreen()
        || UpdateAndCheckActiveGearGlobalReminder()
        || UpdateAndCheckActiveRuneScreen()
        || UpdateAndCheckActiveRingPrestigeReminder()
        || UpdateAndCheckActiveHeroPrestigeReminder()
        || UpdateAndCheckActiveMythicalArtifacts()
        || UpdateAndCheckActiveTrinketShop()
        || UpdateAndCheckActiveTrinketHeroTab()
        || UpdateAndCheckActiveMineShop()
        || UpdateAndCheckDailyUnlock()
        || UpdateAndCheckDailyComplete();
}
