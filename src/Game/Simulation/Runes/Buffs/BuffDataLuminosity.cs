/*
 * Counts overheats in the buff's generic counter, turns the count into a price cut, and starts
 * again from zero once the ring is upgraded.
 */
namespace Simulation;

/// <summary>Every overheat makes the next upgrade of the ring cheaper.</summary>
public class BuffDataLuminosity : BuffData
{
    public double reduction;
    public double cap;
    private double shownReduction;

    public BuffDataLuminosity(double reduction, double cap)
    {
        this.reduction = reduction;
        this.cap = cap;
        id = BuffIds.Luminosity;
    }

    public override bool IsToSave() => true;

    /// <summary>
    /// The save key contains this exact text, so a new spelling would no longer match stored data.
    /// </summary>
    public override string GetSaveDataGenericKey() => GENERIC_KEY_PREFIX + "Limunosity";

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        double reached = Math.Min(cap, reduction * buff.GetGenericCounter());
        totEffect.upgradeCostFactor *= 1 - reached;
        // Stats are applied again and again; the screen is told only when the cut has moved.
        if (reached != shownReduction)
        {
            shownReduction = reached;
            UiManager.stateJustChanged = true;
        }
    }

    public override void OnOverheated(Buff buff) => buff.IncreaseGenericCounter();

    public override void OnUpgradedSelf(Buff buff) => buff.ZeroGenericCounter();
}
