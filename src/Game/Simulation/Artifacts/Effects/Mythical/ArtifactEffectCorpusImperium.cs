using System.Globalization;

namespace Simulation;

/// <summary>Multiplies the hero health of all artifacts.</summary>
public sealed class ArtifactEffectCorpusImperium() : ArtifactEffectMythical(ArtifactEffectType.CorpusImperium, "CORPUS_IMPERIUM", MAX_RANK, minRequiredMythical: 15)
{
    public const int MAX_RANK = 149;

    private static readonly double[] DAMAGE_BONUS = RankTable.From(0.25m).To(29, 7.5m).To(83, 34.5m).Then(35.5m, 36).To(149, 100).Doubles();

    public static double GetBonusRatio(int rank) => DAMAGE_BONUS[rank];
    public override double GetUpgradeCost(int rank) => 3e9 + 5e7 * rank;
    protected override void AddTo(UniversalTotalBonus totBonus) => totBonus.healthHeroFactorMuliplier += GetBonusRatio(rank);
    public override double GetAmount() => GetBonusRatio(rank);
    public override string GetAmountString(double amount) => "+" + Number(amount);
    protected override object[] GetValueTexts(int rank) => [WithGain(Number(GetBonusRatio(rank) + 1), GetGain(GetBonusRatio, rank), Number)];

    private static string Number(double value) => value.ToString(CultureInfo.InvariantCulture);
}
