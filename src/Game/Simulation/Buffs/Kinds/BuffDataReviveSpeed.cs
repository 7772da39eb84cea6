namespace Simulation;

/// <summary>Stays on a hero that dies: that is when it works.</summary>
public class BuffDataReviveSpeed : BuffData
{
    public float reviveSpeedFactorAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.reviveSpeedFactor += reviveSpeedFactorAdd;

    public override bool DontRemoveOnDeath() => true;
}
