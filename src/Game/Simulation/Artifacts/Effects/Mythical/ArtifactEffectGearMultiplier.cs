namespace Simulation;

/// <summary>Multiplies the bonuses of all gear.</summary>
public sealed class ArtifactEffectGearMultiplier() : ArtifactEffectMythical(ArtifactEffectType.GearMultiplier, "GEAR_MULTIPLIER", MAX_RANK, minRequiredMythical: 3)
{
    public const int MAX_RANK = 99;

    private static readonly double[] MULTI_FACTORS = RankTable.From(1).To(6, 4).To(10, 8).To(14, 14).To(19, 24).To(24, 39).To(29, 64)
        .Then(70, 77, 85, 94, 104, 115, 127, 140, 154, 169, 185, 202, 220, 239, 259, 280, 302, 330, 354, 379, 409, 444, 484, 529, 579, 639)
        .To(59, 1039).Then(1159, 1289, 1429, 1579, 1799, 2049, 2349, 2699, 3099, 3549, 4049, 4599).To(78, 8799).Then(9999)
        .To(89, 19999).To(99, 39999).Doubles();

    /// <summary>What it adds right now to the bonuses of all gears; written when the totals are built.</summary>
    public static double totalDamageBonus;
    public static double totalHealthBonus;
    public static double totalGoldBonus;

    public static double GetMultiFactor(int rank) => MULTI_FACTORS[rank];
    public override double GetUpgradeCost(int rank) => rank > 89 ? UPGRADE_COST[rank] * 4 : UPGRADE_COST[rank];
    protected override void AddTo(UniversalTotalBonus totBonus) => totBonus.gearAddMultiplierFactor += GetMultiFactor(rank);
    public override double GetAmount() => GetMultiFactor(rank);

    protected override object[] GetValueTexts(int rank) =>
    [
        WithGain(GameMath.GetDetailedNumberString(GetMultiFactor(rank) + 1), GetGain(GetMultiFactor, rank), GameMath.GetDetailedNumberString),
        Percent(totalDamageBonus), Percent(totalHealthBonus), Percent(totalGoldBonus),
    ];
}
