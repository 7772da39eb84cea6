namespace Simulation;

/// <summary>More gold from enemies for the share of the damage that heroes did.</summary>
public sealed class ArtifactEffectChapmionsBounty() : ArtifactEffectMythical(ArtifactEffectType.ChampionsBounty, "CHAMPIONS_BOUNTY", MAX_RANK, minRequiredMythical: 17)
{
    public const int MAX_RANK = 19;

    public static double GetGoldBonusPerPercentage(int rank) => 0.01 * rank + 0.01;
    public override double GetUpgradeCost(int rank) => 1.2e10 + 4e9 * rank;
    protected override void AddTo(UniversalTotalBonus totBonus) => totBonus.bountyIncreasePerDamageTakenFromHero += GetGoldBonusPerPercentage(rank);
    public override double GetAmount() => GetGoldBonusPerPercentage(rank);
    protected override object[] GetValueTexts(int rank) => [PercentWithGain(GetGoldBonusPerPercentage, rank)];
}
