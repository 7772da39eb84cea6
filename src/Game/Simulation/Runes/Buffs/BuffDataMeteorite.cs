/*
 * Lengthens the earth ring's duration on each stats pass and runs a countdown that asks for an
 * automatic meteorite.
 */
namespace Simulation;

/// <summary>Small meteors fall by themselves; showers take longer to charge.</summary>
public class BuffDataMeteorite : BuffData
{
    public float meteoritePeriod;
    public double damageMeteorites;
    public float durationAdd;
    /// <summary>
    /// The countdown lives in this data object and not in the Buff, so two rings must not share one
    /// instance.
    /// </summary>
    public float timer;

    public BuffDataMeteorite(float meteoritePeriod, double damageMeteorites, float durationAdd)
    {
        this.meteoritePeriod = meteoritePeriod;
        this.damageMeteorites = damageMeteorites;
        this.durationAdd = durationAdd;
        timer = meteoritePeriod;
        id = BuffIds.Meteorite;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        totEffect.totemEarthDurationAdd += durationAdd;
        timer -= dt;
        if (timer <= 0f)
        {
            timer = meteoritePeriod;
            totEffect.totemEarthMeteoriteAuto = true;
        }
    }
}
