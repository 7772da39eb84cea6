namespace Simulation;

// What artifacts do for heroes.

public sealed class ArtifactEffectCostHeroUpgrade() : ArtifactEffectRegular<double>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.CostHeroUpgrade, ArtifactEffectCategory.HERO, LEVEL_EPIC, "COST_HERO_UPGRADE",
        Weight: 20, MinQuality: 50, AmountMin: 0.01, AmountMax: 4, Cap: 0.9)
    { IsReduction = true };

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.costHeroUpgradeFactor -= amount;
}

public sealed class ArtifactEffectCritChanceHero() : ArtifactEffectRegular<float>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.CritChanceHero, ArtifactEffectCategory.HERO, LEVEL_UNCOMMON, "CRIT_CHANCE_HERO",
        Weight: 25, MinQuality: 50, AmountMin: 0.01, AmountMax: 1, Cap: 0.4);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.critChanceHeroAdd += amount;
}

public sealed class ArtifactEffectCritFactorHero() : ArtifactEffectRegular<double>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.CritFactorHero, ArtifactEffectCategory.HERO, LEVEL_UNCOMMON, "CRIT_FACTOR_HERO",
        Weight: 50, MinQuality: 15, AmountMin: 0.2, AmountMax: 10, Cap: 6);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.critFactorHeroAdd += amount;
}

public sealed class ArtifactEffectDamageHero() : ArtifactEffectUnlimited(ROW)
{
    private static readonly ArtifactEffectRow ROW = CreateRow(
        ArtifactEffectType.DamageHero, ArtifactEffectCategory.HERO, "DAMAGE_HERO", weight: 30, minQuality: 1, qualityPerAmount: 25);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.damageHeroFactor += calculatedAmount;
}

public sealed class ArtifactEffectDamageHeroSkill() : ArtifactEffectRegular<double>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.DamageHeroSkill, ArtifactEffectCategory.HERO, LEVEL_RARE, "DAMAGE_HERO_SKILL",
        Weight: 20, MinQuality: 25, AmountMin: 0.1, AmountMax: 15, Cap: 3);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.damageHeroSkillFactor += amount;
}

public sealed class ArtifactEffectDamageHeroNonSkill() : ArtifactEffectRegular<double>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.DamageHeroNonSkill, ArtifactEffectCategory.HERO, LEVEL_EPIC, "DAMAGE_HERO_NONSKILL",
        Weight: 20, MinQuality: 10000, AmountMin: 0.1, AmountMax: 15, Cap: 5);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.damageHeroNonSkillFactor += amount;
}
