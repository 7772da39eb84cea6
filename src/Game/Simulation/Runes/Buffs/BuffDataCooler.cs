namespace Simulation;

/// <summary>Cools slower while it fires and faster once overheated.</summary>
public class BuffDataCooler : BuffData
{
    public float coolFactor;
    public float overCoolFactor;

    public BuffDataCooler(float coolFactor, float overCoolFactor)
    {
        this.coolFactor = coolFactor;
        this.overCoolFactor = overCoolFactor;
        id = BuffIds.Cooler;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        totEffect.totemCoolFactor -= coolFactor;
        totEffect.totemOverCoolFactor += overCoolFactor;
    }
}
