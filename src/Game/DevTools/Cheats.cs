/*
 * Keeps global developer settings, version texts, load timing and a list of functions that create
 * rift effects. Apart from these functions there is no logic here: other code writes the static
 * fields and reads them back, as LoadScene does with the stopwatch and the total load time. The
 * values are shared by the whole process and stay until something sets them again.
 */
using System.Diagnostics;

namespace DevTools;

/// <summary>The build's version, which the live game uses, and switches for developer panels, which it never reads.</summary>
public static class Cheats
{
    /// <summary>
    /// Runs from slowest to fastest; the entry at index 2 is 1, the value timeScale starts with.
    /// </summary>
    public static float[] DEBUG_TIME_SCALES = [0.1f, 0.5f, 1f, 5f, 10f, 50f, 100f, 1000f];

    /// <summary>
    /// This switch and the others without a value start as false.
    /// </summary>
    public static bool autoTap;
    public static bool autoTapWithoutInput;
    public static bool autoPlay;
    public static float timeSinceLastAutoTap;
    public static bool autoUsageForUltimate;
    public static float timePassed;
    public static float timeScale = 1f;
    public static float attackSpeed = 1f;
    public static bool allFree;
    public static int numStageChange;
    public static bool giveRandomGear;
    public static bool giveRandomRune;
    public static bool giveRandomTrinket;
    public static bool unlockEverything;
    public static bool willReset;
    public static bool resetUltiCooldowns;
    public static bool resetActiveCooldowns;
    public static bool callSave;
    public static bool callLoad;
    public static bool deleteSave;
    public static bool simulateOffline;
    public static bool endGame;
    public static bool boostArtifacts;
    public static bool shortOfferTimes;
    public static bool skipTutorials;
    public static bool addDailyQuestProgress;

    /// <summary>Keeps the rift and charm tutorials open when all others are finished at once.</summary>
    public static bool doNotFinishRiftTutorials;

    public static bool render;
    public static bool damgeFloats;
    /// <summary>
    /// Until it is set this is the smallest DateTime, in the year 1, so a duration counted from it
    /// would span some two thousand years.
    /// </summary>
    public static DateTime timeStart;

    /// <summary>
    /// Plain text, so its order must be judged by the numbers between the dots: compared as
    /// strings, 2.10.0 would come before 2.2.3.
    /// </summary>
    public static string version = "2.2.3";

    /// <summary>Cloud saves of older versions are ignored.</summary>
    public static string lastVersionToClearSave = "0.9.0";

    public static bool dontUpdateGame;
    public static bool addPlayfabReward;
    public static bool showAdOffer;

    /// <summary>Seconds from the start of loading to the first frame.</summary>
    public static float totalLoadTime;

    public static float loadStartTime;
    public static float shortOfferTimeMultiplier = 0.2f;
    /// <summary>
    /// Created without running. The buttons of LoadScene start it, and Start continues from the
    /// time already measured instead of going back to zero.
    /// </summary>
    public static Stopwatch stopwatch = new();

    /// <summary>
    /// Holds functions and not finished effects, so each call gives a new object and no two users
    /// share one. Building the list creates no effect. A new kind of effect has to be entered here
    /// by hand to be offered through this list.
    /// </summary>
    public static List<Func<RiftEffect>> riftEffectCreatorFunctions =
    [
        () => new RiftEffectBasicAttacksToRingTabs(),
        () => new RiftEffectDoubledCrits(),
        () => new RiftEffectDyingDealsDamage(),
        () => new RiftEffectGoldToDamage(),
        () => new RiftEffectHeroHealthToDamage(),
        () => new RiftEffectLongerUltimateCD(),
        () => new RiftEffectLongerRespawns(),
        () => new RiftEffectNoAbilityDamage(),
        () => new RiftEffectShorterUltimateCD(),
        () => new RiftEffectShorterRespawns(),
        () => new RiftEffectEveryoneDodges(),
        () => new RiftEffectNoGoldDrop(),
        () => new RiftEffectMeteorShower(),
        () => new RiftEffectCritChance(),
        () => new RiftEffectFastEnemies(),
        () => new RiftEffectUpgradeCostReduction(),
        () => new RiftEffectDyingHealsAllies(),
        () => new RiftEffectAllDamageBuff(),
        () => new RiftEffectRegeneration(),
        () => new RiftEffectReflectDamage(),
        () => new RiftEffectCharmsProgress(),
        () => new RiftEffectOnlyAttackCharms(),
        () => new RiftEffectOnlyDefenseCharms(),
        () => new RiftEffectOnlyUtilityCharms(),
        () => new RiftEffectStunDropsGold(),
        () => new RiftEffectTreasureChests(),
    ];
}
