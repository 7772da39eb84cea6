/*
 * Feeds charges to a TotemEarth over time, using the buff's generic counter to remember how many
 * periods were handled.
 */
namespace Simulation;

public class BuffDataEarthSpirit : BuffData
{
    public float chargeGainPeriod;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        // With a period of 2, charges come just after times 0, 2 and 4, at most one per call.
        if (buff.GetTime() <= chargeGainPeriod * buff.GetGenericCounter())
            return;
        buff.IncreaseGenericCounter();
        if (buff.by is TotemEarth totem)
            totem.AddCharge(1);
    }
}
