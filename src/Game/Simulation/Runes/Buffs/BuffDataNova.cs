/*
 * Slows the use of mana and widens the damage radius.
 */
namespace Simulation;

/// <summary>Fewer shards at a time, with more reach.</summary>
public class BuffDataNova : BuffData
{
    public float slowDown;
    public float area;

    public BuffDataNova(float slowDown, float area)
    {
        this.slowDown = slowDown;
        this.area = area;
        id = BuffIds.Nova;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        // Subtracts from the sum that BuffDataIceBlast adds to: +0.5 and -0.25 together leave
        // +0.25.
        totEffect.totemIceManaUseSpeedFactor -= slowDown;
        totEffect.damageAreaRFactor += area;
    }
}
