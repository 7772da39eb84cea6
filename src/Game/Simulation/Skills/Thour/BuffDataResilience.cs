/*
 * Counts hits taken in the buff's saved generic counter, turns the count into a capped discount on
 * upgrades, and clears it once the owner is upgraded.
 */
namespace Simulation;

/// <summary>Every hit taken makes the next upgrade cheaper.</summary>
public class BuffDataResilience : BuffData
{
    public double costDecPerHit;
    public double costDecMax;

    private double reductionShown;

    public override bool IsToSave() => true;

    public override string GetSaveDataGenericKey() => GENERIC_KEY_PREFIX + "Resilience";

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        double reduction = costDecPerHit * buff.genericCounter;
        // Tested before the cap is applied; with 0.001 a hit and a cap of 0.23, about 230 hits
        // reach it.
        totEffect.maxCostReductionReached = costDecMax <= reduction;
        reduction = Math.Min(reduction, costDecMax);
        totEffect.upgradeCostFactor *= 1.0 - reduction;
        // The interface is flagged only when the discount changes, not on each pass.
        if (reduction == reductionShown)
            return;
        reductionShown = reduction;
        UiManager.stateJustChanged = true;
    }

    public override void OnTakenDamage(Buff buff, Unit attacker, Damage damage) => buff.IncreaseGenericCounter();

    public override void OnUpgradedSelf(Buff buff) => buff.ZeroGenericCounter();
}
