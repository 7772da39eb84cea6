namespace Simulation;

/// <summary>Above 1 the owner takes more damage, below 1 less.</summary>
public class BuffDataDefense : BuffData
{
    public double damageTakenFactor;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.damageTakenFactor *= damageTakenFactor;
}
