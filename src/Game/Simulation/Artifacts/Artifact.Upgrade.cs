namespace Simulation;

public partial class Artifact
{
    /// <summary>Half the quality, and steeply more above <see cref="OLDER_ARTIFACT_MAX"/>.</summary>
    public double GetRerollCost()
    {
        double quality = GetQuality();
        if (quality <= OLDER_ARTIFACT_MAX)
            return quality * 0.5;
        double excess = quality - OLDER_ARTIFACT_MAX;
        double growth = GameMath.PowInt(1 + excess * NEW_ARTIFACT_REROLL_COST_CONSTANT, 2);
        return Math.Min(MAX_REROLL_COST, OLDER_ARTIFACT_MAX * 0.5 + excess * 0.5 * growth);
    }

    public double GetUpgradeCost() =>
        Mythical is { } mythical ? mythical.GetUpgradeCost(mythical.rank) : throw new InvalidOperationException("Only mythical artifacts can be upgraded");

    public bool CanUpgrade() => Mythical is { } mythical && !mythical.IsMaxRanked();
    public void Upgrade() => Mythical?.IncreaseRank();
    public bool IsLegendaryPlusMaxRanked() => Mythical is { } mythical && mythical.IsMaxRanked();

    public bool IsEnabled() => Mythical is not { forcedDisable: true };
    public bool CanBeDisabled() => Mythical is { } mythical && mythical.CanBeDisabled();
    public void TryEnable() => SetForcedDisable(false);
    public void TryDisable() => SetForcedDisable(true);

    private void SetForcedDisable(bool forcedDisable)
    {
        if (CanBeDisabled())
            Mythical!.forcedDisable = forcedDisable;
    }
}
