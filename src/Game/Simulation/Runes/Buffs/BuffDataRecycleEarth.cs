/*
 * Turns each kill into recharge time for the earth ring; for an owner of another type the cast
 * gives null and nothing happens.
 */
namespace Simulation;

/// <summary>Kills charge the next shower.</summary>
public class BuffDataRecycleEarth : BuffData
{
    public float durationRecharge;

    public BuffDataRecycleEarth(float durationRecharge)
    {
        this.durationRecharge = durationRecharge;
        id = BuffIds.RecycleEarth;
    }

    public override void OnKilled(Buff buff, UnitHealthy killed) => (buff.by as TotemEarth)?.RechargeMeteorShower(durationRecharge);
}
