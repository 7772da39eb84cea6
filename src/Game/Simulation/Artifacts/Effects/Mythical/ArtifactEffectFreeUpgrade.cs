namespace Simulation;

/// <summary>After a paid upgrade the next one may be free.</summary>
public sealed class ArtifactEffectFreeUpgrade() : ArtifactEffectMythical(ArtifactEffectType.FreeUpgrade, "FREE_UPGRADE", MAX_RANK, minRequiredMythical: 0)
{
    public const int MAX_RANK = 59;

    private static readonly float[] CHANCES = RankTable.From(0.21m).To(39, 0.6m).To(59, 1).Floats();

    public static float GetChance(int rank) => CHANCES[rank];
    protected override void AddTo(UniversalTotalBonus totBonus) => totBonus.freeUpgradeChance += GetChance(rank);
    public override double GetAmount() => GetChance(rank);
    protected override object[] GetValueTexts(int rank) => [PercentWithGain(GetChance, rank)];
}
