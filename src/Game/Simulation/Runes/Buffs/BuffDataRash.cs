/*
 * Raises the charge a thunderbolt needs and runs a countdown that asks for an automatic shot.
 */
namespace Simulation;

/// <summary>Lightning strikes by itself; thunderbolts need more charge.</summary>
public class BuffDataRash : BuffData
{
    public float delay;
    public int chargeRequired;
    public float timer;

    public BuffDataRash(float delay, int chargeRequired)
    {
        this.delay = delay;
        this.chargeRequired = chargeRequired;
        timer = delay;
        id = BuffIds.Rash;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        // Added on each pass, whatever the timer says, so the higher requirement also holds
        // between the shots.
        totEffect.totemChargeReqAdd += chargeRequired;
        timer -= dt;
        if (timer <= 0f)
        {
            timer = delay;
            totEffect.totemHasShotAuto = true;
        }
    }
}
