namespace Simulation;

public class BuffDataLightning(double damageRatio, float cooldown) : BuffData
{
    public double damageRatio = damageRatio;
    public float cooldown = cooldown;
    public float timerVisual;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        ReadyCycle.Update(this, ref timerVisual, cooldown, dt);

    public override void OnTakenDamage(Buff buff, Unit attacker, Damage damage)
    {
        if (!genericFlag || !BuffTools.IsFoe(buff, attacker))
            return;
        genericFlag = false;
        TotemStrikes.CastLightning(buff, attacker, damageRatio);
        timerVisual = 0.75f;
    }
}
