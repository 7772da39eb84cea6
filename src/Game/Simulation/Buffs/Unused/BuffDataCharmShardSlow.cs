/*
 * Slows whatever its owner damages by giving the target a timed attack speed buff.
 */
namespace Simulation;

public class BuffDataCharmShardSlow : BuffData
{
    public float duration;
    public float attackSpeed;

    public BuffDataCharmShardSlow(float duration, float attackSpeed)
    {
        this.duration = duration;
        this.attackSpeed = attackSpeed;
        id = BuffIds.ColdWind2;
    }

    /// <summary>
    /// The stored attackSpeed is positive and is negated here: 0.3 lowers the target's
    /// attackSpeedAdd by 0.3. Each hit builds a new buff data object.
    /// </summary>
    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage) => target.AddBuff(
        new BuffDataAttackSpeed
        {
            id = BuffIds.AttackSpeed12,
            dur = duration,
            visuals = VISUAL_BIT_OFFSET_ATTACK_SLOW,
            attackSpeedAdd = -attackSpeed,
        },
        0,
        false);
}
