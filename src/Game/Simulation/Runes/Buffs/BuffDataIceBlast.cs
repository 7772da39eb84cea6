/*
 * Adds the same factor to the gathering and the use of mana, so filling and draining speed up by
 * equal steps.
 */
namespace Simulation;

/// <summary>Mana comes and goes faster.</summary>
public class BuffDataIceBlast : BuffData
{
    public float speedFactor;

    public BuffDataIceBlast(float speedFactor)
    {
        this.speedFactor = speedFactor;
        id = BuffIds.IceBlast;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        totEffect.totemIceManaGatherSpeedFactor += speedFactor;
        totEffect.totemIceManaUseSpeedFactor += speedFactor;
    }
}
