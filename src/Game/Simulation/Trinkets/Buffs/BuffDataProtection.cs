namespace Simulation;

public class BuffDataProtection(double shieldRatio, float cooldown) : BuffData
{
    public double shieldRatio = shieldRatio;
    public float cooldown = cooldown;
    public float timerVisual;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        ReadyCycle.Update(this, ref timerVisual, cooldown, dt);

    public override void OnTakenDamage(Buff buff, Unit attacker, Damage damage)
    {
        if (!genericFlag || buff.by is not UnitHealthy owner || owner.IsAlly(attacker) || !owner.IsAlive())
            return;
        genericFlag = false;
        timerVisual = 2f;
        BuffTools.GiveLastingShield(owner, shieldRatio);
    }
}
