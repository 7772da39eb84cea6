namespace Simulation;

/// <summary>Does nothing but hold quality.</summary>
public sealed class ArtifactEffectQualityPoint() : ArtifactEffectMythical(ArtifactEffectType.QualityPoint, "QUALITY_POINT", MAX_RANK, minRequiredMythical: 10)
{
    public const int MAX_RANK = 79;

    private static readonly double[] QUALITY_POINTS = RankTable.From(100000).To(9, 1e6m).To(24, 4e6m).To(44, 1e7m).To(79, 2.4e7m).Doubles();

    public override double GetUpgradeCost(int rank) => UPGRADE_COST[2 * rank] * 3;

    protected override void AddTo(UniversalTotalBonus totBonus)
    {
    }

    public override double GetQuality() => QUALITY_POINTS[rank];
    public override double GetAmount() => GetQuality();
    protected override object[] GetValueTexts(int rank) => [WithGain(r => QUALITY_POINTS[r], rank, GameMath.GetDoubleString)];
}
