namespace Simulation;

/// <summary>New regular artifacts may hold more quality.</summary>
public sealed class ArtifactEffectIncreasedQPCap() : ArtifactEffectMythical(ArtifactEffectType.IncreaseQPCap, "QP_CAP_INCREASE", MAX_RANK, minRequiredMythical: 1)
{
    public const int MAX_RANK = 129;

    private static readonly double[] QP_INCREASE = RankTable.From(2000).To(6, 5000).To(14, 11000).To(16, 13000).To(20, 18000).To(30, 33000)
        .To(32, 36500).Then(38500).To(35, 42000).To(45, 62000).To(53, 86000).Then(90000, 100000).To(65, 150000).Then(160000).To(100, 330000)
        .To(119, 520000).To(126, 625000).To(129, 700000).Doubles();

    public static double GetQPIncrease(int rank) => QP_INCREASE[rank];
    protected override void AddTo(UniversalTotalBonus totBonus) => totBonus.qpIncrease += GetQPIncrease(rank);
    public override double GetAmount() => GetQPIncrease(rank);
    public override string GetAmountString(double amount) => "+" + GameMath.GetDoubleString(amount);
    protected override object[] GetValueTexts(int rank) => [WithGain(GetQPIncrease, rank, GameMath.GetDoubleString)];
}
