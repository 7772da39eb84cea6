/*
 * Puts a mark on each enemy the ring damages and adds a flat amount to the earth ring's duration
 * total.
 */
namespace Simulation;

/// <summary>The next hit on a struck enemy counts double; showers take longer to charge.</summary>
public class BuffDataEnchantEarth : BuffData
{
    public float durationAdd;
    public double multNextAttack;

    public BuffDataEnchantEarth(float durationAdd, double multNextAttack)
    {
        this.durationAdd = durationAdd;
        this.multNextAttack = multNextAttack;
        id = BuffIds.EnchantEarth;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.totemEarthDurationAdd += durationAdd;

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        // The +1 keeps the normal hit: a bonus of 1 gives a factor of 2. The mark has no time
        // limit; lifeCounter is what bounds it.
        var effect = new BuffDataDefenseCounted()
        {
            id = BuffIds.DefenseCounted,
            damageTakenFactor = multNextAttack + 1,
            dur = float.PositiveInfinity,
            lifeCounter = 1,
            visuals = VISUAL_BIT_OFFSET_DEFENSELESS,
        };
        target.AddBuff(effect, 0, false);
    }
}
