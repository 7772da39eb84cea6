namespace Simulation;

/// <summary>Damage for the quality of all artifacts together.</summary>
public sealed class ArtifactEffectAllDamageFromQP() : ArtifactEffectMythical(ArtifactEffectType.DamageFromQP, "ALL_DAMAGE_FROM_QP", MAX_RANK, minRequiredMythical: 3)
{
    public const int MAX_RANK = 149;

    private static readonly double[] DAMAGE_BONUS = RankTable.From(0.01m).To(4, 0.05m).Then(0.12m).To(9, 0.2m).To(14, 0.4m).To(19, 0.7m)
        .To(24, 1.1m).To(29, 1.6m).To(34, 2.2m).To(39, 2.9m).To(44, 3.7m).To(49, 4.7m).To(54, 5.9m).To(58, 7.5m).To(95, 26).To(109, 40)
        .To(129, 80).To(149, 140).Doubles();

    // As of the last time the bonuses were summed, for the description.
    private double totalArtifactQuality;

    public static double GetDamageBonusPercent(int rank) => DAMAGE_BONUS[rank];

    protected override void AddTo(UniversalTotalBonus totBonus)
    {
        totalArtifactQuality = totBonus.totalArtifactQuality;
        totBonus.damageFactor += GetDamageBonusPercent(rank) * totalArtifactQuality * 0.01;
    }

    public override double GetAmount() => GetDamageBonusPercent(rank) * 0.01;

    protected override object[] GetValueTexts(int rank) =>
        [PercentWithGain(GetDamageBonusPercent, rank), Percent(GetDamageBonusPercent(rank) * totalArtifactQuality * 0.01)];
}
