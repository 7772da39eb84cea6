/*
 * Raises the mana maximum through its factor, so inc is a share and not an amount of mana.
 */
namespace Simulation;

/// <summary>More mana.</summary>
public class BuffDataLunarBlessing : BuffData
{
    public float inc;

    public BuffDataLunarBlessing(float inc)
    {
        this.inc = inc;
        id = BuffIds.LunarBlessing;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.totemIceManaMaxFactor += inc;
}
