using System.Globalization;

namespace Simulation;

/// <summary>Buys hero and ring upgrades by itself, and later world upgrades.</summary>
public sealed class ArtifactEffectAutoUpgrade() : ArtifactEffectMythical(ArtifactEffectType.AutoUpgrade, "AUTO_UPGRADE", MAX_RANK, minRequiredMythical: 4, canBeDisabled: true)
{
    public const int MAX_RANK = 109;

    /// <summary>From this rank on it buys world upgrades too.</summary>
    public const int MILESTONE_RANK = 90;

    private static readonly double[] MAX_COSTS =
        [.. Enumerable.Range(21, MAX_RANK + 1).Select(exponent => double.Parse("1e" + Number(exponent), CultureInfo.InvariantCulture))];

    public static double GetMaxCost(int rank) => MAX_COSTS[rank];
    public override double GetUpgradeCost(int rank) => rank > 89 ? UPGRADE_COST[rank] * 4 : UPGRADE_COST[rank];
    protected override void AddTo(UniversalTotalBonus totBonus) => totBonus.autoUpgradeMaxCost += GetMaxCost(rank);
    public override double GetAmount() => GetMaxCost(rank);
    protected override object[] GetValueTexts(int rank) => [WithGain(GetMaxCost, rank, GameMath.GetDoubleString), GetMilestoneText(rank)];

    private static string GetMilestoneText(int rank) => rank switch
    {
        >= MILESTONE_RANK => LM.Get("ARTIFACT_EFFECT_AUTO_UPGRADE_MILESTONE"),
        MILESTONE_RANK - 1 => Wuxe.csart(" (" + LM.Get("ARTIFACT_EFFECT_AUTO_UPGRADE_MILESTONE") + ")"),
        _ => "",
    };
}
