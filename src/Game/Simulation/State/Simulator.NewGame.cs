namespace Simulation;

public partial class Simulator
{
    private const double TWO_DAYS = 172800;

    /// <summary>Starts a new game.</summary>
    public void InitZero()
    {
        SharedState.Reset();
        InitCommon();
        UnlockFirstTeam();
        isMerchantUnlocked = false;
        hasCompass = false;
        hasDailies = false;
        SwitchGameMode(GameMode.STANDARD);
        numArtifactSlots = INITIAL_NUM_ARTIFACT_SLOTS;
        UpdateUniversalTotalBonus();

        // The first free pack and the first quest are due at once.
        DateTime now = GameMath.GetNow();
        MakeFreeLootpackDue(now);
        lastCappedWatchedTime = now.AddSeconds(-TWO_DAYS);
        lastOfferEndTime = now.AddDays(-7);
        lastRiftOfferEndTime = now.AddDays(-30);
        dailyQuestCollectedTime = now.AddDays(-7);
        riftRestRewardCollectedTime = DateTime.MaxValue;

        allTrinkets = [];
        numTrinketSlots = 0;
        InitMine(mineToken, now);
        InitMine(mineScrap, now);
        lastPrestigeRunstats = null;
        isMineEverCollected = false;
        dailySkipCount = 0;
        numCandyQuestCompleted = 0;
        numCandyQuestAnniversaryCompleted = 0;
        prestigeRunTimer = 0;
        secondaryCdUi = false;
        appNeverSleep = true;
        numCharmPacksOpened = 0;
        riftDiscoveryIndex = 0;
        numRiftQuestsCompleted = 0;
    }

    private void UnlockFirstTeam()
    {
        unlockedHeroIds = [allHeroes[0].id, allHeroes[1].id];
        unlockedTotemIds = [allTotems[0].id];
    }

    private void MakeFreeLootpackDue(DateTime now)
    {
        lootpackFreeLastOpenTime = now.AddSeconds(-GetFreeLootpackPeriod());
        lootpackFreeLastOpenTimeServer = now.AddSeconds(-TWO_DAYS);
    }

    private static void InitMine(Mine mine, DateTime now)
    {
        mine.unlocked = false;
        mine.level = 0;
        mine.timeCollected = now.AddSeconds(-TWO_DAYS);
    }

    /// <summary>What a new game and a restored one begin with: empty accounts, the worlds and all content.</summary>
    private void InitCommon()
    {
        mythstones = new Currency(CurrencyType.MYTHSTONES);
        scraps = new Currency(CurrencyType.SCRAPS);
        credits = new Currency(CurrencyType.CREDITS);
        tokens = new Currency(CurrencyType.TOKENS);
        aeons = new Currency(CurrencyType.AEONS);
        allTotems = [];
        unlockedTotemIds = [];
        allHeroes = [];
        unlockedHeroIds = [];
        newHeroIconSelectedHeroIds = [];
        artifacts = [];
        artifactsPinned = [];
        allGears = [];
        boughtGears = [];
        allSkins = [];
        boughtSkins = [];
        unusedDiscoveredArtifactEffetcs = [];
        completedQuestOfUpdates = [];
        failedQuestOfUpdates = [];
        rerolledArtifact = null;
        rerolledArtifactIndex = -1;
        universalTotalBonus = new UniversalTotalBonus();
        universalTotalBonus.Init();
        universalTotalBonusRift = new UniversalTotalBonus();
        universalTotalBonusRift.Init();
        InitWorlds();
        InitData();

        // The first tutorial begins with the ring in place and the battle on.
        if (TutorialManager.first == TutorialManager.First.WELCOME)
        {
            LoadTotem(allTotems[0], worldStandard);
            worldStandard.activeChallenge.state = Challenge.State.ACTION;
        }

        UiManager.isPurchasing = false;
        lootpacks = [new ShopPackLootpackFree(), new ShopPackLootpackRare(), new ShopPackLootpackEpic()];
        shopPackTrinket = new ShopPackTrinket();
        shopPackCharm = new ShopPackCharmPackSmall();
        mineToken = new MineToken();
        mineScrap = new MineScrap();
        isSkinsEverClicked = false;
    }

    /// <summary>Makes a mode the shown one.</summary>
    public void SwitchGameMode(GameMode mode)
    {
        activeWorld = GetWorld(mode);
        currentGameMode = mode;
        // Only the one that is left stood still.
        isActiveWorldPaused = false;
        activeWorld.sounds.Add(new SoundEventCancelAll());
        if (activeWorld.heroes.Count > 0
            && activeWorld.GetRandomAliveHero() is { } hero
            && GameMath.Roll(0.5f))
            activeWorld.sounds.Add(new SoundEventSound(SoundType.GAMEPLAY, hero.GetId(), true, 0f, hero.soundVoWelcome));
    }

    public float GetFreeLootpackPeriod() =>
        PlayfabManager.titleData.freeLootpackPeriod * universalTotalBonus.freePackCooldownFactor;

    public void IncreaseNumMythicalArtifactSlots(int numSlotsToUnlock) => numArtifactSlotsMythical += numSlotsToUnlock;

    public void LoadTotem(TotemDataBase totemData, World world) => world.LoadTotem(totemData, wornRunes[totemData.id]);

    public bool CanCollectUnlockReward(Unlock unlock) => !unlock.isCollected && unlock.IsReqSatisfied(this);

    public void TryCollectUnlockReward(Unlock unlock)
    {
        if (!CanCollectUnlockReward(unlock))
            return;
        unlock.GiveReward(this);
        activeWorld.shouldSoftSave = true;
        TutorialManager.UnlockCollected();
    }
}
