using System.Globalization;

namespace Simulation;

// What artifacts do for damage and skills at large.

public sealed class ArtifactEffectDamage() : ArtifactEffectUnlimited(ROW)
{
    private static readonly ArtifactEffectRow ROW = CreateRow(
        ArtifactEffectType.Damage, ArtifactEffectCategory.ENERGY, "DAMAGE", weight: 100, minQuality: -1, qualityPerAmount: 40);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.damageFactor += calculatedAmount;
}

public sealed class ArtifactEffectEpicBossDropMythstone() : ArtifactEffectRegular<int>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.EpicBossDropMythstone, ArtifactEffectCategory.ENERGY, LEVEL_EPIC, "EPIC_BOSS_DROP_MYTHSTONE",
        Weight: 25, MinQuality: 80, AmountMin: 1, AmountMax: 100, Cap: 300);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.epicBossDropMythstonesAdd += amount;
}

public sealed class ArtifactEffectHeroLevelReqForSkill() : ArtifactEffectRegular<int>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.HeroLevelReqForSkill, ArtifactEffectCategory.ENERGY, LEVEL_LEGENDARY, "HERO_LEVEL_REQ_FOR_SKILL",
        Weight: 15, MinQuality: 300, AmountMin: 1, AmountMax: 14, Cap: 8);

    public override string GetAmountString(double amount) => "-" + ((int)amount).ToString(CultureInfo.InvariantCulture);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.heroLevelRequiredForSkillDecrease += amount;
}

public sealed class ArtifactEffectUltiCooldown() : ArtifactEffectRegular<float>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.UltiCooldown, ArtifactEffectCategory.ENERGY, LEVEL_LEGENDARY, "ULTI_COOLDOWN",
        Weight: 20, MinQuality: 100, AmountMin: 0.01, AmountMax: 1, Cap: 0.5)
    { IsReduction = true };

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.ultiCoolDownMaxFactor -= amount;
}
