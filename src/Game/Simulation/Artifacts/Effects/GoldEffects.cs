namespace Simulation;

// What artifacts do for income.

public sealed class ArtifactEffectChestChance() : ArtifactEffectRegular<float>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.ChestChance, ArtifactEffectCategory.GOLD, LEVEL_EPIC, "CHEST_CHANCE",
        Weight: 20, MinQuality: 75, AmountMin: 0.05, AmountMax: 18, Cap: 4);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.chestChanceFactor += amount;
}

public sealed class ArtifactEffectGold() : ArtifactEffectUnlimited(ROW)
{
    private static readonly ArtifactEffectRow ROW = CreateRow(
        ArtifactEffectType.Gold, ArtifactEffectCategory.GOLD, "GOLD", weight: 100, minQuality: 1, qualityPerAmount: 40);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.goldFactor += calculatedAmount;
}

public sealed class ArtifactEffectGoldBoss() : ArtifactEffectRegular<double>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.GoldBoss, ArtifactEffectCategory.GOLD, LEVEL_UNCOMMON, "GOLD_BOSS",
        Weight: 25, MinQuality: 15, AmountMin: 0.15, AmountMax: 15, Cap: 5)
    { RoundsInSinglePrecision = true };

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.goldBossFactor += amount;
}

public sealed class ArtifactEffectGoldChest() : ArtifactEffectRegular<double>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.GoldChest, ArtifactEffectCategory.GOLD, LEVEL_UNCOMMON, "GOLD_CHEST",
        Weight: 20, MinQuality: 15, AmountMin: 0.25, AmountMax: 25, Cap: 10)
    { RoundsInSinglePrecision = true };

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.goldChestFactor += amount;
}

public sealed class ArtifactEffectGoldMultTenChance() : ArtifactEffectRegular<float>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.GoldMultTenChance, ArtifactEffectCategory.GOLD, LEVEL_LEGENDARY, "GOLD_MULT_TEN_CHANCE",
        Weight: 10, MinQuality: 200, AmountMin: 0.01, AmountMax: 1, Cap: 1);

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.goldMultTenChanceAdd += amount;
}

public sealed class ArtifactEffectGoldOffline() : ArtifactEffectRegular<double>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.GoldOffline, ArtifactEffectCategory.GOLD, LEVEL_RARE, "GOLD_OFFLINE",
        Weight: 20, MinQuality: 25, AmountMin: 0.2, AmountMax: 8, Cap: 8)
    { QualityPerAmount = 250, Steps = 10f };

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.goldOfflineFactor += amount;
}

public sealed class ArtifactEffectPrestigeMyth() : ArtifactEffectRegular<double>(ROW)
{
    private static readonly ArtifactEffectRow ROW = new(
        ArtifactEffectType.PrestigeMythstoneBonus, ArtifactEffectCategory.GOLD, LEVEL_EPIC, "PRESTIGE_MYTH",
        Weight: 25, MinQuality: 30, AmountMin: 0.01, AmountMax: 6, Cap: 15);

    // Saves have always given this amount back in single precision.
    public override void Restore(double storedNumber) => amount = (float)storedNumber;

    public override void Apply(UniversalTotalBonus totBonus) => totBonus.prestigeMythFactor += amount;
}
