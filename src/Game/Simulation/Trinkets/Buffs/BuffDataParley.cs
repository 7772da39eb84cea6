namespace Simulation;

public class BuffDataParley(double damageReduce, float cooldown) : BuffData
{
    public double damageReduce = damageReduce;
    public float cooldown = cooldown;
    public float timerVisual;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        ReadyCycle.Update(this, ref timerVisual, cooldown, dt);

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (!genericFlag || !target.IsAlive() || !BuffTools.IsFoe(buff, target))
            return;
        genericFlag = false;
        timerVisual = 1f;
        target.AddBuff(
            new BuffDataDamageTE
            {
                id = BuffIds.DamageReduce0,
                visuals = VISUAL_BIT_OFFSET_DAMAGE_DEC,
                dur = float.PositiveInfinity,
                damageAdd = -damageReduce,
            },
            0,
            false);
    }
}
