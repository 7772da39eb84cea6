namespace Simulation;

/// <summary>Beaten enemies sometimes drop a power-up; owning the artifact also helps all the time.</summary>
public abstract class ArtifactEffectPowerup(ArtifactEffectType type, string keyWord, int minRequiredMythical, double bonusFactor)
    : ArtifactEffectMythical(type, keyWord, MAX_RANK, minRequiredMythical, canBeDisabled: true)
{
    public const int MAX_RANK = 129;

    private static readonly float[] DROP_CHANCE = RankTable.Of(MAX_RANK + 1, rank => 0.08m + 0.01m * (rank / 10)).Floats();

    private static readonly double[] BONUS = RankTable.From(12500).To(5, 25000).To(10, 50000).To(30, 250000).To(40, 500000).To(60, 1500000)
        .To(85, 4000000).To(109, 10000000).To(129, 18000000).Doubles();

    public static float GetDropChance(int rank) => DROP_CHANCE[rank];
    public double GetBonus(int rank) => BONUS[rank] * bonusFactor;
    public override double GetAmount() => GetBonus(rank);
}
