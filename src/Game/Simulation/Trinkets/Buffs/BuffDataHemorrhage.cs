namespace Simulation;

public class BuffDataHemorrhage(double damageTotal, float cooldown) : BuffData
{
    public const float EVERY_TICK = 0.2f;
    private const float BLEED_DURATION = 3f;

    public double damageTotal = damageTotal;
    public float cooldown = cooldown;
    public double damageTotalAmount;
    public UnitHealthy? enemyChosen;
    public float timerBleed;
    public float timerTick;
    public float timerVisual;

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (!genericFlag || !target.IsAlive() || !BuffTools.IsFoe(buff, target))
            return;
        genericFlag = false;
        timerVisual = 1f;
        enemyChosen = target;
        damageTotalAmount = damage.amount * damageTotal;
        timerBleed = 0;
        timerTick = EVERY_TICK;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        ReadyCycle.UpdateVisual(this, ref timerVisual, dt);
        if (enemyChosen != null && enemyChosen.IsOnWorld())
            Bleed(enemyChosen, buff.by, dt);
        ReadyCycle.Recharge(this, cooldown, dt);
    }

    private void Bleed(UnitHealthy enemy, Unit owner, float dt)
    {
        if (enemy.IsAlive())
        {
            timerBleed += dt;
            timerTick += dt;
            while (timerTick >= EVERY_TICK)
            {
                timerTick -= EVERY_TICK;
                enemy.TakeDamage(new Damage(damageTotalAmount * EVERY_TICK), owner, 0);
            }
        }

        if (timerBleed >= BLEED_DURATION || !enemy.IsAlive())
            enemyChosen = null;
    }
}
