namespace Simulation;

/// <summary>Attacks one enemy faster but weaker.</summary>
public class BuffDataHatred(float attackSpeed, double lessDamage, float cooldown) : BuffData
{
    public float attackSpeed = attackSpeed;
    public double lessDamage = lessDamage;
    public float cooldown = cooldown;
    public UnitHealthy? enemyChosen;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        // A boss who was not beaten leaves alive.
        if (enemyChosen != null && !(enemyChosen.IsAlive() && enemyChosen.IsOnWorld()))
            enemyChosen = null;
        ReadyCycle.Recharge(this, cooldown, dt);
    }

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (target == enemyChosen)
            damage.amount *= 1 - lessDamage;
    }

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (!genericFlag || enemyChosen != null || !target.IsAlive() || !BuffTools.IsFoe(buff, target))
            return;
        enemyChosen = target;
        genericFlag = false;
        buff.by.AddBuff(
            new BuffDataAttackSpeedCounted
            {
                id = BuffIds.AttackSpeedCounted,
                visuals = VISUAL_BIT_OFFSET_TRINKET,
                dur = float.PositiveInfinity,
                lifeCounter = 1,
                attackSpeedFactor = attackSpeed,
            },
            0,
            false);
    }
}
