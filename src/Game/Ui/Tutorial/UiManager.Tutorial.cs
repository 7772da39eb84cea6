using static Ui.TutorialManager;

namespace Ui;

// When a lesson begins.
public partial class UiManager
{
    // In this order; the first whose time has come wins the frame. Those of the run hide the fight or take its taps, so they
    // wait while it goes against a clock.
    private (Func<bool> IsTime, Action Begin)[] runLessons, lessons;

    private void InitTutorial()
    {
        // A lesson may begin in the first frame.
        uiManager = this;
        panelTutorial.buttonRingOffer.onClick = () =>
        {
            NextFirstState();
            sounds.Add(new SoundEventUiVoiceSimple(SoundArchieve.inst.voGreenManFirstRingClaimed, HeroIds.GREEN_MAN, 1f));
        };
        panelTutorial.buttonOkay.onClick = () =>
        {
            PressedOkay();
            AddUiSound(SoundArchieve.inst.uiToggleOn);
        };
        runLessons =
        [
            (() => shopTab == ShopTab.BEFORE_BEGIN && IsInBattle && sim.credits.CanAfford(1), HaveCredits),
            (() => artifactsTab == ArtifactsTab.BEFORE_BEGIN && IsInBattle && sim.IsGameModeInAction(sim.currentGameMode)
                && sim.CanCraftRegularArtifact() && !sim.activeWorld.isRainingGlory, CanCraftArtifact),
            (() => prestige == Prestige.BEFORE_BEGIN && IsInBattle && sim.CanPrestigeNow() && !IsGoldWaiting, CanPrestige),
            (() => postPrestige == PostPrestige.BEFORE_BEGIN && IsInBattle && sim.numPrestiges > 0 && !sim.activeWorld.willEnd
                && sim.IsActiveMode(GameMode.STANDARD), CanPostPrestige),
            (() => skillScreen == SkillScreen.BEFORE_BEGIN && (IsInBattle || state == UiState.HEROES) && FirstHero?.CanUpgradeSkillUlti() == true, CanUpgradeSkill),
            (() => gearGlobalReminder == GearGlobalReminder.BEFORE_BEGIN && IsQuiet && shopTab == ShopTab.FIN, ReadyForGearGlobalReminder),
            (() => runeScreen == RuneScreen.BEFORE_BEGIN && IsInBattle && sim.GetNumAvailableToWearRunes() > 0, HasRune),
            (() => ringPrestigeReminder == RingPrestigeReminder.BEFORE_BEGIN && IsQuiet && sim.IsTotemUnlocked(TotemIds.FIRE), ReadyForRingPrestigeReminder),
            (() => heroPrestigeReminder == HeroPrestigeReminder.BEFORE_BEGIN && IsQuiet && sim.activeWorld.heroes.Count == 5
                && sim.unlockedHeroIds.Count > 5 && sim.IsActiveMode(GameMode.STANDARD), ReadyForHeroPrestigeReminder),
            (() => mythicalArtifactsTab == MythicalArtifactsTab.BEFORE_BEGIN && IsQuiet && sim.numArtifactSlotsMythical > 0, UnlockedMythicalArtifactsScreen),
            (() => gearScreen == GearScreen.BEFORE_BEGIN && IsInBattle && CanShowTutorialGearScreen(), CanUpgradeGear),
            (() => trinketShop == TrinketShop.BEFORE_BEGIN && IsInBattle && sim.numTrinketSlots > 0, HasTrinketSlot),
            (() => trinketHeroTab == TrinketHeroTab.BEFORE_BEGIN && CanShowTutorialTrinkets(), HasTrinketAndFirstHeroThatCanEquipIt),
            (() => mineUnlock == MineUnlock.BEFORE_BEGIN && IsInBattle && sim.CanCollectMine(sim.mineScrap), MineUnlocked),
            (() => dailyUnlock == DailyUnlock.BEFORE_BEGIN && IsInBattle && sim.dailyQuest != null, DailyUnlocked),
            (() => dailyComplete == DailyComplete.BEFORE_BEGIN && IsInBattle && sim.hasDailies && sim.CanCollectDailyQuest(), DailyCompleted),
        ];
        lessons =
        [
            (() => riftsUnlock == RiftsUnlock.BEFORE_BEGIN && state == UiState.HUB && sim.IsModeUnlocked(GameMode.RIFT), OnRiftsUnlocked),
            (() => riftEffects == RiftEffects.BEFORE_BEGIN && IsSettingUpRift, OnFirstRift),
            (() => firstCharm == FirstCharm.BEFORE_BEGIN && sim.activeWorld.activeChallenge is ChallengeRift { state: Challenge.State.ACTION, numCharmSelection: > 0 }
                && sim.CanDraftCharm() && !IsInUnclosableMenus() && !IsUnpacking, OnCharmSelectionAvailable),
            (() => charmHub == CharmHub.BEFORE_BEGIN && firstCharm == FirstCharm.FIN && state == UiState.HUB
                && sim.GetWorld(GameMode.RIFT).unlocks[0].isCollected, CharmCollectionReady),
            (() => firstCharmPack == FirstCharmPack.BEFORE_BEGIN && charmHub == CharmHub.FIN && state == UiState.HUB && sim.numCharmPacks > 0, CharmsPackAvailable),
            (() => charmLevelUp == CharmLevelUp.BEFORE_BEGIN && firstCharmPack == FirstCharmPack.FIN && state is UiState.HUB_SHOP or UiState.HUB, CharmUpgradeAvailable),
            (() => aeonDust == AeonDust.BEFORE_BEGIN && state == UiState.HUB && sim.IsRiftQuestCompleted() && !panelHub.isAnimatingRiftPoint, AeonDustUnlocked),
            (() => repeatRifts == RepeatRifts.BEFORE_BEGIN && aeonDust == AeonDust.FIN && IsSettingUpRift, OnRiftSelectionReady),
        ];
    }

    private bool IsInBattle => state == UiState.NONE;

    /// <summary>From the time away. It is told first, since it ends with the run.</summary>
    public bool IsGoldWaiting => sim.activeWorld.offlineGold > 0.0;

    /// <summary>
    /// The gold of the time away, rewards, presents, the dragon's offer, what a film owes and, between two runs, new modes
    /// open over the fight by themselves, but not while a lesson goes on.
    /// </summary>
    public bool IsNewsDue => IsInBattle && (IsGoldWaiting || !sim.IsGameModeInAction(sim.currentGameMode) || IsUnlockDue || IsPresentDue
        || sim.activeWorld.showAdOffer || RewardedAdManager.inst is { shouldGiveReward: true } or { shouldGiveRewardCapped: true });

    /// <summary>The time for lessons that can be left alone. They hold the ring's lightning back, so somebody else must fight by then.</summary>
    public bool IsQuiet => IsInBattle && !IsNewsDue && FirstHero != null;

    private bool IsSettingUpRift => state == UiState.HUB_MODE_SETUP && panelHubModeSetup.IsRiftMode();

    private Hero? FirstHero => sim.activeWorld.heroes.Count > 0 ? sim.activeWorld.heroes[0] : null;

    public bool IsAgainstClock => sim.activeWorld.activeChallenge is ChallengeTime or ChallengeStandard { timeLeftBoss: > 0f };

    private void UpdateTutorialStateChecks()
    {
        // What a film owes comes first, and a closing curtain leads away from what a lesson would speak of.
        if (RewardedAdManager.inst?.IsWatchingAnyAd() == true || panelTransitionSpine.willCallTransitionEvent)
            return;
        if (!IsThereTutorialCurrently() && (IsAgainstClock || untilNextReward > 0f || !TryBegin(runLessons)))
            TryBegin(lessons);
    }

    private static bool TryBegin((Func<bool> IsTime, Action Begin)[] lessons)
    {
        foreach ((Func<bool> isTime, Action begin) in lessons)
        {
            if (!isTime())
                continue;
            begin();
            return true;
        }
        return false;
    }

    // Only the first gear that he got counts.
    public bool CanShowTutorialGearScreen()
    {
        HeroDataBase? hero = FirstHero?.GetData().GetDataBase();
        foreach (Gear gear in sim.boughtGears)
        {
            if (gear.data.belongsTo == hero)
                return sim.CanUpgradeGear(gear);
        }
        return false;
    }

    private bool CanShowTutorialTrinkets()
    {
        if (!sim.HasAnyTrinket() || FirstHero?.GetData().GetDataBase() is not { trinket: null } hero || IsInHubMenus())
            return false;
        // What wants an answer keeps the screen.
        return !IsInUnclosableMenus() && !IsUnpacking && state is not (UiState.MODE_UNLOCK_REWARD or UiState.OFFLINE_EARNINGS or UiState.CHALLENGE_WIN or UiState.CHALLENGE_LOSE)
            && sim.CanEquipUnequipTrinket(sim.allTrinkets[0], hero);
    }
}
