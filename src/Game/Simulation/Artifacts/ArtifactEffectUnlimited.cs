namespace Simulation;

/// <summary>An effect without a cap. It is stronger in an artifact that holds nothing rarer.</summary>
public abstract class ArtifactEffectUnlimited(ArtifactEffectRow row) : ArtifactEffectRegular<double>(row)
{
    /// <summary>What counts and is shown; follows <see cref="ArtifactEffectRegular{T}.amount"/> whenever the bonuses are summed.</summary>
    public double calculatedAmount;

    protected static ArtifactEffectRow CreateRow(
        ArtifactEffectType type, ArtifactEffectCategory category, string keyWord, float weight, double minQuality, double qualityPerAmount) =>
        new(type, category, LEVEL_COMMON, keyWord, weight, minQuality, AmountMin: -1, double.PositiveInfinity, double.PositiveInfinity)
        {
            QualityPerAmount = qualityPerAmount,
            Steps = 10f,
        };

    public override bool IsLimited() => false;
    public override double GetAmountAllowed(List<Artifact> otherArtifacts) => 0;

    public override void CalculateAdditionalBonuses(UniversalTotalBonus totBonus, int artifactRarity) =>
        calculatedAmount = artifactRarity == LEVEL_COMMON ? amount * totBonus.commonArtifactFactor : amount;

    public override string GetAmountString() => GetAmountString(calculatedAmount);

    public override ArtifactEffect GetCopy()
    {
        var copy = (ArtifactEffectUnlimited)base.GetCopy();
        copy.calculatedAmount = 0;
        return copy;
    }
}
