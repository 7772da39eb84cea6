namespace Simulation;

/// <summary>After a boss a whole wave of treasure chests may come.</summary>
public sealed class ArtifactEffectTreasureRaid() : ArtifactEffectMythical(ArtifactEffectType.RaidTreasureGoblinChance, "TREASURE_RAID", MAX_RANK, minRequiredMythical: 0, canBeDisabled: true)
{
    public const int MAX_RANK = 159;

    private static readonly float[] CHANCES = RankTable.From(0.3m).To(138, 0.99m).Then(1).To(159, 1).Floats();
    private static readonly double[] BONUS_RATIOS = RankTable.From(0.1m).To(135, 2.8m).To(140, 3).To(158, 3.9m).Then(4).Doubles();

    public static float GetChance(int rank) => CHANCES[rank];
    public static double GetBonusRatio(int rank) => BONUS_RATIOS[rank];

    protected override void AddTo(UniversalTotalBonus totBonus)
    {
        totBonus.treasureRaidChance += GetChance(rank);
        totBonus.goldChestRaidFactor += GetBonusRatio(rank);
        totBonus.goldBagAdDragonFactor *= 1 + 0.02 * rank;
    }

    public override double GetAmount() => GetChance(rank);
    protected override object[] GetValueTexts(int rank) => [PercentWithGain(GetChance, rank), PercentWithGain(GetBonusRatio, rank)];
}
