/*
 * Runs a countdown in the stats pass that asks for an automatic shot.
 */
namespace Simulation;

/// <summary>Shards fall by themselves.</summary>
public class BuffDataStinger : BuffData
{
    public float delay;
    public float timer;

    public BuffDataStinger(float delay)
    {
        this.delay = delay;
        timer = delay;
        id = BuffIds.Stinger;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        timer -= dt;
        if (timer <= 0f)
        {
            // Restarts from the full delay, so a long dt still gives one shot.
            timer = delay;
            totEffect.totemHasShotAuto = true;
        }
    }
}
