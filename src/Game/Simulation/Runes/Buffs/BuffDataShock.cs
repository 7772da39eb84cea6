/*
 * Rolls for a stun after each thunderbolt has struck, once per target.
 */
namespace Simulation;

/// <summary>Thunderbolts may stun.</summary>
public class BuffDataShock : BuffData
{
    public float probability;
    public float duration;

    public BuffDataShock(float probability, float duration)
    {
        this.probability = probability;
        this.duration = duration;
        id = BuffIds.Shock;
    }

    public override void OnAfterThunderbolt(Buff buff, UnitHealthy target, Damage damage, bool isSecondary)
    {
        // isSecondary plays no part, so a secondary bolt has the same chance to stun as the
        // primary one.
        if (GameMath.Roll(probability))
            target.AddBuff(new BuffDataStun { id = BuffIds.Stun0, dur = duration }, 0, false);
    }
}
