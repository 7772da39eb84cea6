namespace Simulation;

/// <summary>Each shower brings small meteors too and takes longer to charge.</summary>
public class BuffDataRemnants : BuffData
{
    public float durationAdd;

    public BuffDataRemnants(float durationAdd)
    {
        this.durationAdd = durationAdd;
        id = BuffIds.Remnants;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        totEffect.totemEarthMeteoriteTap = true;
        totEffect.totemEarthDurationAdd += durationAdd;
    }
}
