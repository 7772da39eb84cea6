namespace Simulation;

/// <summary>Enemies take more damage from heroes.</summary>
public sealed class ArtifactEffectBodilyHarm() : ArtifactEffectMythical(ArtifactEffectType.BodilyHarm, "BODILY_HARM", MAX_RANK, minRequiredMythical: 16)
{
    public const int MAX_RANK = 149;

    private static readonly double[] DAMAGE_BONUS = RankTable.From(0.01m).To(14, 0.15m).To(30, 0.47m).To(49, 1.04m).To(79, 2.24m).To(114, 3.99m).To(135, 5.25m)
        .To(141, 5.85m).To(149, 7.45m).Doubles();

    public static double GetBonusRatio(int rank) => DAMAGE_BONUS[rank];
    public override double GetUpgradeCost(int rank) => 3e9 + 5e7 * rank;
    protected override void AddTo(UniversalTotalBonus totBonus) => totBonus.extraDamageTakenFromHeroesFactor += GetBonusRatio(rank);
    public override double GetAmount() => GetBonusRatio(rank);
    // Shares of a hero's damage: enemies take more than the whole of it already.
    protected override object[] GetValueTexts(int rank) =>
        [PercentWithGain(GetBonusRatio, rank), Percent(1 + PlayfabManager.extraDamageTakenFromHeroes)];
}
