namespace Simulation;

/// <summary>
/// One game mode's battle line with its economy: the heroes on the left, the current challenge's enemies on the right,
/// the totem, and whatever flies or falls between them.
/// </summary>
public partial class World
{
    public const float POWERUP_DURATION_MAX = 300.99f;

    public static float RIFT_REVIVE_TIME = 60f;
    /// <summary>Where attacks aim that have no single target.</summary>
    public static Vector3 ENEMY_CENTER = new(0.5f, 0f, 0f);

    // Identity and links
    public Simulator currentSim;
    public GameMode gameMode;
    public UniversalTotalBonus universalBonus;
    public Unlock? unlockMode;
    public List<Unlock> unlocks;

    // Formation
    public Vector3[] heroPoses;
    /// <summary>By the number of enemies in the wave minus one.</summary>
    public Vector3[][] enemyPoses;

    // Economy
    public Currency gold;
    public double offlineGold;
    public double[] newHeroCosts;
    public Unlock? earnedUnlock;
    public double earnedMythstone;
    public double earnedCredit;
    public double earnedToken;
    public double earnedScrap;
    public double earnedAeon;
    public double earnedCandy;
    public double earnedRiftPoints;
    public int earnedTrinketBoxes;

    // The progress at which each level begins
    public int[][] heroLevelJumps;
    public int[] totemLevelJumps;

    // Battle
    public List<Challenge> allChallenges;
    public Challenge activeChallenge;
    public Totem? totem;
    public List<Hero> heroes;
    public List<Projectile> projectiles;
    public List<Drop> drops;
    public List<FutureDamage> futureDamages;
    public List<CurrencyDragon> currencyDragons;
    public List<SwarmDragon> swarmDragons;
    public List<TreasureDrop> treasureDrops;

    // What the renderer and the sounds read
    public BuffTotalWorldEffect buffTotalEffect;
    public float blackCurtainRatio;
    public Queue<GlobalPastDamage> pastDamages;
    public Queue<GlobalPastHeal> pastHeals;
    public List<VisualEffect> visualEffects;
    public List<SoundEvent> sounds;
    public List<VisualLinedEffect> visualLinedEffects;
    public float pastDamageTimer;
    public double highestDamageBefore;
    public int numPastDamages;
    public Sound soundGoldCollect;
    public Sound soundCreditsCollect;
    public Sound soundScrapsCollect;
    public Sound soundMythstonesCollect;
    public Sound soundTokensCollect;
    public Sound soundPowerup;

    // Records
    public int maxStageReached;
    public int maxHeroLevelReached;

    /// <summary>Taps that the game itself made; they reach the totem in the next step that has taps.</summary>
    public List<Vector3> selfTaps;

    // Merchant items and power-ups
    public List<MerchantItem> merchantItems;
    public float timeWarpTimeLeft;
    public float dtUnwarp;
    public float timeWarpSpeed;
    public float autoTapTimeLeft;
    public float powerUpTimeLeft;
    public double powerUpDamageFactorAdd;
    public float goldBoostTimeLeft;
    public double goldBoostFactor;
    public float refresherOrbTimeLeft;
    public float refresherOrbSkillCoolFactor;
    public float shieldTimeLeft;
    public float shieldTimeToAdd;
    public float powerupNonCritDamageTimeLeft;
    public float powerupCooldownTimeLeft;
    public float powerupReviveTimeLeft;
    public float catalystTimeLeft;
    public float catalystProgressPercentage;
    public float catalystActTimer;
    public int numCharmSelectionAdd;

    // Clock and end-of-run rains
    public double timeSinceStartup;
    public bool advanceToNextRiftAfterRainGlory;
    public bool isRainingGlory;
    public bool isRainingDuck;
    public float duckInitTimer;

    // Flags for the screens and the simulator
    public bool shouldSave;
    public bool shouldSoftSave;
    public bool doTransition;
    public bool isTransitioning;
    public bool willEnd;
    public int offlineWaveProgression;
    /// <summary>A stage just skipped, -1 for none; the top bar shows it once.</summary>
    public int skippedStageNo;
    public bool isCompleted;
    public bool canProgressStage;

    // Idle play and automation
    public float idleDuration;
    public float noRingTabDur;
    public bool isIdleGainActive;
    public float autoUpgradeTimer;
    public bool autoUpgradeDisabled;
    public bool autoUpgradeMilestones;
    public bool raidChestDisabled;
    public bool autoSkillDistribute;
    public bool canDropCandies;
    public bool isCollectingDropsInImmediateMode;

    // Lost rifts in a row
    public int lastChallengeIdLost;
    public int sameRiftChallengeLoseCount;
}
