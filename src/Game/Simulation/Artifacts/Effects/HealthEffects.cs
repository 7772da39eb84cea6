namespace Simulation;

// What artifacts do to health, and against the damage of enemies.

public sealed class ArtifactEffectHealthBoss() : ArtifactEffectRegular<double>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.HealthBoss, ArtifactEffectCategory.HEALTH, LEVEL_UNCOMMON, "HEALTH_BOSS",
        Weight: 20, MinQuality: 100, AmountMin: 0.01, AmountMax: 1.2, Cap: 0.9)
    { IsReduction = true };

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.healthBossFactor -= amount;
}

public sealed class ArtifactEffectHealthHero() : ArtifactEffectUnlimited(ROW)
{
    private static readonly ArtifactEffectRow ROW = CreateRow(
        ArtifactEffectType.HealthHero, ArtifactEffectCategory.HEALTH, "HEALTH_HERO", weight: 55, minQuality: 5, qualityPerAmount: 15);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.healthHeroFactor += calculatedAmount;
}

public sealed class ArtifactEffectReviveTime() : ArtifactEffectRegular<float>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.ReviveTime, ArtifactEffectCategory.HEALTH, LEVEL_RARE, "REVIVE_TIME",
        Weight: 30, MinQuality: 120, AmountMin: 0.03f, AmountMax: 2, Cap: 0.65)
    { IsReduction = true };

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.reviveTimeFactor -= amount;
}

public sealed class ArtifactEffectHealthEnemy() : ArtifactEffectRegular<double>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.HealthEnemy, ArtifactEffectCategory.HEALTH, LEVEL_UNCOMMON, "HEALTH_ENEMY",
        Weight: 20, MinQuality: 1000, AmountMin: 0.01, AmountMax: 0.25, Cap: 0.9)
    { IsReduction = true };

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.healthEnemyFactor -= amount;
}

public sealed class ArtifactEffectDamageEnemy() : ArtifactEffectRegular<double>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.DamageEnemy, ArtifactEffectCategory.HEALTH, LEVEL_EPIC, "DAMAGE_ENEMY",
        Weight: 10, MinQuality: 2500, AmountMin: 0.01, AmountMax: 0.3, Cap: 0.9)
    { IsReduction = true };

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.damageEnemyFactor -= amount;
}

public sealed class ArtifactEffectDamageBoss() : ArtifactEffectRegular<double>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.DamageBoss, ArtifactEffectCategory.HEALTH, LEVEL_EPIC, "DAMAGE_BOSS",
        Weight: 10, MinQuality: 2500, AmountMin: 0.01, AmountMax: 0.45, Cap: 0.9)
    { IsReduction = true };

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.damageBossFactor -= amount;
}
