namespace Simulation;

/// <summary>
/// The root of the game model: every account-wide value of the player, the content lists and the
/// three worlds. One file a feature; this one holds the record itself.
/// </summary>
public partial class Simulator
{
    public const int NUM_RUNES_WORN_MAX = 3;
    public const int INITIAL_NUM_ARTIFACT_SLOTS = 4;
    public const int MAX_NUM_ARTIFACT_SLOTS = 35;
    public const int NUM_BASE_CHARM_SELECTION = 3;
    public const int LOOTPACK_FREE_MAX_STACK = 1;
    public const int REQUIRED_STAGE_FOR_TIME_CHALLENGE = 50;
    public const int REQUIRED_STAGE_FOR_RIFT = 350;
    public const double ARTIFACT_REROLL_POWER_MULTIPLIER = 1.2;
    public const double ARTIFACT_POST_10K_REROLL_POWER_MULTIPLIER = 1.15;
    public const double PRESTIGE_REWARD_MULT = 2.0;
    public const double PRESTIGE_REWARD_MULT_COST = 100.0;
    public const double ONE_DAY = 86400;

    // In the tables an entry of -1 marks the end: there is no further step.
    public static readonly double[] GEAR_LEVEL_UP_COSTS = [20, 100, 250, 500, 1500, -1];
    public static readonly double[] GEAR_CONVERT_TO_SCRAP_AMOUNTS = [10, 25, 75, 150, 300, 600, -1];
    public static readonly double[] GEAR_EFFICIENCY = [10, 25, 100, 250, 1000, 2000, -1];

    public static readonly double[] NEW_ARTIFACT_COSTS =
    [
        1, 10, 30, 50, 70, 100, 150, 200, 250, 300, 350, 400, 450, 500, 600, 700, 800, 900, 1000, 1150, 1300,
        2000, 2500, 3000, 3500, 4000, 5000, 6000, 7000, 8000, 10000, 10000, 10000, 10000, 10000, 10000, -1,
    ];

    public static readonly double[] NEW_MYTHICAL_ARTIFACT_COSTS =
    [
        100000, 1000000, 10000000, 20000000, 30000000, 40000000, 50000000, 60000000, 80000000, 90000000,
        100000000, 100000000, 100000000, 100000000, 100000000, 100000000, 100000000, 100000000, -1,
    ];

    public static readonly double[] ARTIFACT_SLOT_COSTS =
    [
        20, 30, 40, 50, 60, 70, 80, 90, 100, 110, 120, 130, 140, 150, 160, 170, 180, 190,
        200, 200, 200, 200, 200, 200, 250, 250, 250, 250, 250, 250, 250, 300, 350, 400, 500, -1,
    ];

    public static readonly double[] DAILY_SKIP_COSTS = [15, 20, 25, 30];
    public static readonly double[] CREDIT_PACKS_AMOUNT = [100, 500, 1375, 6000, 16250, 35000];

    public static Unlock unlockCompass;
    public static Dictionary<string, bool> achievementCollecteds;
    public static Dictionary<string, double> achievementRewards;

    // Accounts and unlock flags
    public Currency mythstones;
    public Currency scraps;
    public Currency credits;
    public Currency tokens;
    public Currency aeons;
    public bool isMerchantUnlocked;
    public bool hasCompass;
    public bool hasDailies;

    // Worlds, mode and bonus totals
    public UniversalTotalBonus universalTotalBonus;
    public UniversalTotalBonus universalTotalBonusRift;
    public GameMode currentGameMode;
    public World activeWorld;
    public World worldStandard;
    public World worldCrusade;
    public World worldRift;
    public List<World> allWorlds;
    public bool isActiveWorldPaused;

    // Content and ownership
    public List<TotemDataBase> allTotems;
    public HashSet<string> unlockedTotemIds;
    public List<HeroDataBase> allHeroes;
    public HashSet<string> unlockedHeroIds;
    public HashSet<string> newHeroIconSelectedHeroIds;
    public List<GearData> allGears;
    public List<Gear> boughtGears;
    public List<SkinData> allSkins;
    public List<SkinData> boughtSkins;
    public List<Rune> allRunes;
    public List<Rune> boughtRunes;
    public List<Rune> rewardedRunes;
    public Dictionary<string, List<Rune>> wornRunes;

    // Artifacts
    public int numArtifactSlots;
    public List<Artifact> artifacts;
    public int numArtifactSlotsMythical;
    public int rerolledArtifactIndex;
    public Artifact? rerollArtifactHand1;
    public Artifact? rerollArtifactHand2;
    public Artifact? rerolledArtifact;
    public List<int> artifactsPinned;
    public HashSet<ArtifactEffectType> unusedDiscoveredArtifactEffetcs;

    // Shop, lootpacks and what the opening screen shows of them
    public ShopPack[] lootpacks;
    public DateTime lootpackFreeLastOpenTime;
    public DateTime lootpackFreeLastOpenTimeServer;
    public DateTime lastCappedWatchedTime;
    public double creditsBeforeOpeningLootpack;
    public double scrapsBeforeOpeningLootpack;
    public double tokensBeforeOpeningLootpack;
    public double lootDropCredits;
    public double lootDropTokens;
    public double lootDropScraps;
    public List<Gear>? lootDropGears;
    public List<GearChange>? lootDropGearChanges;
    public List<Rune>? lootDropRunes;
    public List<Trinket>? lootDropTrinkets;
    public Dictionary<string, List<Gear>>? boughtHeroesCosmetic;
    public ShopPack? shopPackOffer;
    public int lastShopPackOffer;
    public DateTime lastOfferEndTime;
    public DateTime lastRiftOfferEndTime;
    public bool shopOfferNotification;
    public ShopPackTrinket shopPackTrinket;
    public ShopPackCharmPackSmall shopPackCharm;
    public int numTrinketPacks;
    public FlashOfferBundle? flashOfferBundle;
    public int numCharmPacks;
    public int numCharmPacksOpened;
    public int charmDraftTempSeed;

    // Trinkets and charms
    public List<Trinket> allTrinkets;
    public bool hasEverOwnedATrinket;
    public int numTrinketSlots;
    public Dictionary<int, CharmEffectData> allCharmEffects;

    // Quests, mines and rifts
    public QuestOfUpdate? questOfUpdate;
    public List<int> completedQuestOfUpdates;
    public List<int> failedQuestOfUpdates;
    public MineToken mineToken;
    public MineScrap mineScrap;
    public bool isMineEverCollected;
    public DailyQuest? dailyQuest;
    public DateTime dailyQuestCollectedTime;
    public int lastDailyQuest;
    public int dailySkipCount;
    public int numCandyQuestCompleted;
    public int numCandyQuestAnniversaryCompleted;
    public bool hasRiftQuest;
    public double riftQuestDustCollected;
    public DateTime riftRestRewardCollectedTime;
    public int riftDiscoveryIndex;
    public int numRiftQuestsCompleted;
    public int maxRiftDiscoveryIndex;

    // Prestige and time marks
    public long lastSaveTime;
    public double prestigeRunTimer;
    public PrestigeRunStat? lastPrestigeRunstats;
    public int numPrestiges;
    public int maxStagePrestigedAt;
    public bool isSkinsEverClicked;

    // The player's options
    public bool prefers30Fps;
    public bool setSoundsMute;
    public bool setMusicMute;
    public bool skillOneTapUpgrade;
    public bool askedForRate;
    public bool shouldAskForRate;
    public bool compassDisabled;
    public bool appNeverSleep;
    public bool scientificNotation;
    public bool secondaryCdUi;
}
