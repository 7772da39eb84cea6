namespace Simulation;

// What artifacts do for the ring.

public sealed class ArtifactEffectCostTotemUpgrade() : ArtifactEffectRegular<double>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.CostTotemUpgrade, ArtifactEffectCategory.RING, LEVEL_RARE, "COST_TOTEM_UPGRADE",
        Weight: 20, MinQuality: 50, AmountMin: 0.01, AmountMax: 4, Cap: 0.9)
    { IsReduction = true };

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.costTotemUpgradeFactor -= amount;
}

public sealed class ArtifactEffectCritChanceTotem() : ArtifactEffectRegular<float>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.CritChanceTotem, ArtifactEffectCategory.RING, LEVEL_UNCOMMON, "CRIT_CHANCE_TOTEM",
        Weight: 25, MinQuality: 50, AmountMin: 0.01, AmountMax: 1, Cap: 0.4);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.critChanceTotemAdd += amount;
}

public sealed class ArtifactEffectCritFactorTotem() : ArtifactEffectRegular<double>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.CritFactorTotem, ArtifactEffectCategory.RING, LEVEL_UNCOMMON, "CRIT_FACTOR_TOTEM",
        Weight: 50, MinQuality: 25, AmountMin: 0.2, AmountMax: 10, Cap: 6);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.critFactorTotemAdd += amount;
}

public sealed class ArtifactEffectDamageTotem() : ArtifactEffectUnlimited(ROW)
{
    private static readonly ArtifactEffectRow ROW = CreateRow(
        ArtifactEffectType.DamageTotem, ArtifactEffectCategory.RING, "DAMAGE_TOTEM", weight: 30, minQuality: 1, qualityPerAmount: 25);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.damageTotemFactor += calculatedAmount;
}
