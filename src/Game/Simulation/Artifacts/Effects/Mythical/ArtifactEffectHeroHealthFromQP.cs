namespace Simulation;

/// <summary>Hero health for the quality of all artifacts together.</summary>
public sealed class ArtifactEffectHeroHealthFromQP() : ArtifactEffectMythical(ArtifactEffectType.HealthHeroFromQP, "HERO_HEALTH_FROM_QP", MAX_RANK, minRequiredMythical: 3)
{
    public const int MAX_RANK = 149;

    private static readonly double[] HEALTH_BONUS = RankTable.From(0.1m).To(4, 0.5m).Then(1.2m).To(9, 2).To(14, 4).To(19, 7)
        .To(24, 11).To(29, 16).To(34, 22).To(39, 29).To(44, 37).To(49, 47).To(54, 59).To(58, 75).To(85, 210).To(94, 300)
        .To(121, 840).To(127, 1080).Then(1100).To(134, 1340).To(140, 1700).To(149, 2600).Doubles();

    // As of the last time the bonuses were summed, for the description.
    private double totalArtifactQuality;

    public static double GetHealthBonusPercent(int rank) => HEALTH_BONUS[rank];

    protected override void AddTo(UniversalTotalBonus totBonus)
    {
        totalArtifactQuality = totBonus.totalArtifactQuality;
        totBonus.healthHeroFactor += GetHealthBonusPercent(rank) * totalArtifactQuality * 0.01;
    }

    public override double GetAmount() => GetHealthBonusPercent(rank) * 0.01;

    protected override object[] GetValueTexts(int rank) =>
        [PercentWithGain(GetHealthBonusPercent, rank), Percent(GetHealthBonusPercent(rank) * totalArtifactQuality * 0.01)];
}
