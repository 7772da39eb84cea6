namespace Simulation;

// What artifacts do for the merchant's wares and the pace of play.

public sealed class ArtifactEffectBossTime() : ArtifactEffectRegular<float>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.BossTime, ArtifactEffectCategory.UTILITY, LEVEL_UNCOMMON, "BOSS_TIME",
        Weight: 30, MinQuality: 25, AmountMin: 10, AmountMax: 180, Cap: 90)
    { Steps = 10f, IsTime = true };

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.bossTimeAdd += amount;
}

public sealed class ArtifactEffectDroneSpawnRate() : ArtifactEffectRegular<float>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.DroneSpawnRate, ArtifactEffectCategory.UTILITY, LEVEL_EPIC, "DRONE_SPAWN_RATE",
        Weight: 30, MinQuality: 150, AmountMin: 0.1, AmountMax: 5, Cap: 2);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.droneSpawnRateFactor += amount;
}

public sealed class ArtifactEffectFreePackCooldown() : ArtifactEffectRegular<float>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.FreePackCooldown, ArtifactEffectCategory.UTILITY, LEVEL_LEGENDARY, "FREE_PACK_COOLDOWN",
        Weight: 10, MinQuality: 300, AmountMin: 0.05, AmountMax: 1.5, Cap: 0.75)
    { IsReduction = true };

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.freePackCooldownFactor -= amount;
}

public sealed class ArtifactEffectWaveSkipChance() : ArtifactEffectRegular<float>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.WaveSkipChance, ArtifactEffectCategory.UTILITY, LEVEL_LEGENDARY, "WAVE_SKIP_CHANCE",
        Weight: 15, MinQuality: 120, AmountMin: 0.02, AmountMax: 1.5, Cap: 0.95);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.waveSkipChanceAdd += amount;
}

public sealed class ArtifactEffectAutoTapTime() : ArtifactEffectRegular<float>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.AutoTapTime, ArtifactEffectCategory.UTILITY, LEVEL_UNCOMMON, "AUTO_TAP_TIME",
        Weight: 25, MinQuality: 100, AmountMin: 15, AmountMax: 2000, Cap: 1000)
    { Steps = 10f, IsTime = true };

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.autoTapDurationAdd += amount;
}

public sealed class ArtifactEffectAutoTapCount() : ArtifactEffectRegular<int>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.AutoTapCount, ArtifactEffectCategory.UTILITY, LEVEL_UNCOMMON, "AUTO_TAP_COUNT",
        Weight: 20, MinQuality: 500, AmountMin: 2, AmountMax: 12, Cap: 6);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.autoTapCountAdd += amount;
}

public sealed class ArtifactEffectGoldBagCount() : ArtifactEffectRegular<int>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.GoldBagCount, ArtifactEffectCategory.UTILITY, LEVEL_RARE, "GOLD_BAG_COUNT",
        Weight: 20, MinQuality: 40, AmountMin: 1, AmountMax: 25, Cap: 8);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.goldBagCountAdd += amount;
}

public sealed class ArtifactEffectTimeWarpCount() : ArtifactEffectRegular<int>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.TimeWarpCount, ArtifactEffectCategory.UTILITY, LEVEL_RARE, "TIME_WARP_COUNT",
        Weight: 20, MinQuality: 300, AmountMin: 1, AmountMax: 12, Cap: 6);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.timeWarpCountAdd += amount;
}

public sealed class ArtifactEffectGoldBagValue() : ArtifactEffectRegular<float>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.GoldBagValue, ArtifactEffectCategory.UTILITY, LEVEL_EPIC, "GOLD_BAG_VALUE",
        Weight: 20, MinQuality: 15, AmountMin: 0.2, AmountMax: 15, Cap: 3);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.goldBagValueFactor += amount;
}

public sealed class ArtifactEffectTimeWarpSpeed() : ArtifactEffectRegular<float>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.TimeWarpSpeed, ArtifactEffectCategory.UTILITY, LEVEL_LEGENDARY, "TIME_WARP_SPEED",
        Weight: 20, MinQuality: 600, AmountMin: 0.25, AmountMax: 5, Cap: 2);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.timeWarpSpeedFactor += amount;
}

public sealed class ArtifactEffectTimeWarpDuration() : ArtifactEffectRegular<float>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.TimeWarpDuration, ArtifactEffectCategory.UTILITY, LEVEL_LEGENDARY, "TIME_WARP_DURATION",
        Weight: 20, MinQuality: 300, AmountMin: 10, AmountMax: 900, Cap: 300)
    { IsTime = true };

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.timeWarpDurationAdd += amount;
}

/// <summary>Retired: no new artifact gets it, but old ones keep it.</summary>
public sealed class ArtifactEffectQuickWaveAfterBoss() : ArtifactEffectRegular<float>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.QuickWaveAfterBoss, ArtifactEffectCategory.UTILITY, LEVEL_LEGENDARY, "QUICK_WAVE_AFTER_BOSS",
        Weight: 20, MinQuality: 500, AmountMin: 1, AmountMax: 2, Cap: 1);

    public override double GetAmountAllowed(List<Artifact> otherArtifacts) => GetSum(otherArtifacts) > 0f ? 0 : 1;
    public override void SetQuality(double quality) => amount = 1f;
    public override double GetQuality(double amount) => 1000;
    public override string GetAmountString(double amount) => "";

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.afterBossDurationFactor -= amount;
}

public sealed class ArtifactEffectFastSpawn() : ArtifactEffectRegular<int>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.FastSpawn, ArtifactEffectCategory.UTILITY, LEVEL_RARE, "FAST_SPAWN",
        Weight: 50, MinQuality: 50, AmountMin: 10, AmountMax: 100, Cap: 900);

    public override string GetAmountString(double amount) => LM.Get("ARTIFACT_EFFECT_FAST_SPAWN_STAGE", (int)amount);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.fastEnemySpawnBelow += amount;
}

public sealed class ArtifactEffectShieldCount() : ArtifactEffectRegular<int>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.ShieldCount, ArtifactEffectCategory.UTILITY, LEVEL_RARE, "SHIELD_COUNT",
        Weight: 20, MinQuality: 20000, AmountMin: 1, AmountMax: 4, Cap: 3);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.shieldCountAdd += amount;
}

public sealed class ArtifactEffectShieldDuration() : ArtifactEffectRegular<float>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.ShieldDuration, ArtifactEffectCategory.UTILITY, LEVEL_UNCOMMON, "SHIELD_DURATION",
        Weight: 25, MinQuality: 20000, AmountMin: 10, AmountMax: 130, Cap: 120)
    { Steps = 10f, IsTime = true };

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.shieldDurationAdd += amount;
}

public sealed class ArtifactEffectHorseshoeCount() : ArtifactEffectRegular<int>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.HorseshoeCount, ArtifactEffectCategory.UTILITY, LEVEL_RARE, "HORSESHOE_COUNT",
        Weight: 20, MinQuality: 40000, AmountMin: 1, AmountMax: 7, Cap: 6);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.horseshoeCountAdd += amount;
}

public sealed class ArtifactEffectHorseshoeDuration() : ArtifactEffectRegular<float>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.HorseshoeDuration, ArtifactEffectCategory.UTILITY, LEVEL_UNCOMMON, "HORSESHOE_DURATION",
        Weight: 25, MinQuality: 40000, AmountMin: 15, AmountMax: 650, Cap: 600)
    { Steps = 10f, IsTime = true };

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.horseshoeDurationAdd += amount;
}

public sealed class ArtifactEffectHorseshoeValue() : ArtifactEffectRegular<float>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.HorseshoeValue, ArtifactEffectCategory.UTILITY, LEVEL_LEGENDARY, "HORSESHOE_VALUE",
        Weight: 20, MinQuality: 40000, AmountMin: 0.25, AmountMax: 2.1, Cap: 4);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.horseshoeValueFactor += amount;
}

public sealed class ArtifactEffectDestructionCount() : ArtifactEffectRegular<int>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.DestructionCount, ArtifactEffectCategory.UTILITY, LEVEL_RARE, "DESTRUCTION_COUNT",
        Weight: 20, MinQuality: 90000, AmountMin: 1, AmountMax: 5, Cap: 4);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.destructionCountAdd += amount;
}
