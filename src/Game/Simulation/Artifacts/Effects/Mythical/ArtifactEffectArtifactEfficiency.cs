namespace Simulation;

/// <summary>Makes the effects of common artifacts stronger.</summary>
public sealed class ArtifactEffectArtifactEfficiency() : ArtifactEffectMythical(ArtifactEffectType.ArtifactEfficiency, "ARTIFACT_EFFICIENCY", MAX_RANK, minRequiredMythical: 6)
{
    public const int MAX_RANK = 139;

    private static readonly double[] BONUS_RATIOS = RankTable.From(0.35m).To(9, 0.8m).To(18, 1.7m).To(29, 3.9m).To(39, 6.9m).To(48, 10.5m)
        .To(71, 22).To(99, 50).To(104, 60).To(114, 90).To(139, 215).Doubles();

    public static double GetBonusRatio(int rank) => BONUS_RATIOS[rank];

    // In the first pass, since the second one reads it.
    public override void PreApply(UniversalTotalBonus totBonus)
    {
        if (!forcedDisable)
            totBonus.commonArtifactFactor += GetBonusRatio(rank);
    }

    protected override void AddTo(UniversalTotalBonus totBonus)
    {
    }

    public override double GetAmount() => GetBonusRatio(rank);
    protected override object[] GetValueTexts(int rank) => [PercentWithGain(GetBonusRatio, rank)];
}
