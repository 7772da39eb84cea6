namespace Simulation;

/// <summary>Some hits of the ring are far stronger still than critical ones.</summary>
public sealed class ArtifactEffectTotemUltraCrit() : ArtifactEffectMythical(ArtifactEffectType.TotemUltraCrit, "TOTEM_ULTRA_CRIT", MAX_RANK, minRequiredMythical: 7)
{
    public const int MAX_RANK = 99;

    private static readonly float[] CRIT_CHANCES = RankTable.Of(97, rank => 0.03m + 0.01m * (rank / 10)).Then(0.13m, 0.14m, 0.15m).Floats();
    private static readonly double[] CRIT_FACTORS = RankTable.From(50).To(95, 1000).To(99, 1200).Doubles();

    public static float GetCritChance(int rank) => CRIT_CHANCES[rank];
    public static double GetCritFactor(int rank) => CRIT_FACTORS[rank];

    protected override void AddTo(UniversalTotalBonus totBonus)
    {
        totBonus.totemUltraCritChance += GetCritChance(rank);
        totBonus.totemUltraCritFactor += GetCritFactor(rank);
    }

    public override double GetAmount() => GetCritChance(rank);
    protected override object[] GetValueTexts(int rank) => [PercentWithGain(GetCritChance, rank), PercentWithGain(GetCritFactor, rank)];
}
