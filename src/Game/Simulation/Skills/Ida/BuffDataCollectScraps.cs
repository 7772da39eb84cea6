namespace Simulation;

/// <summary>Every kill makes the next upgrade cheaper.</summary>
public class BuffDataCollectScraps : BuffData
{
    // The cap counts as reached a tenth of a kill early, since the steps are sums of rounded numbers.
    private const float CAP_TOLERANCE = 0.1f;

    public double costDecPerKill;
    public double costDecMax;

    private double reductionShown;

    public override bool IsToSave() => true;

    public override string GetSaveDataGenericKey() => GENERIC_KEY_PREFIX + "CollectScraps";

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        double reduction = costDecPerKill * buff.genericCounter;
        bool isCapped = reduction >= costDecMax + costDecPerKill * -CAP_TOLERANCE;
        if (isCapped)
            reduction = costDecMax;
        totEffect.maxCostReductionReached = isCapped;
        totEffect.upgradeCostFactor *= 1.0 - reduction;
        if (reduction == reductionShown)
            return;
        reductionShown = reduction;
        UiManager.stateJustChanged = true;
    }

    public override void OnKilled(Buff buff, UnitHealthy killed) => buff.IncreaseGenericCounter();

    public override void OnUpgradedSelf(Buff buff) => buff.ZeroGenericCounter();
}
