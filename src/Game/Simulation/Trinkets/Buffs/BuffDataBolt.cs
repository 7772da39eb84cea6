namespace Simulation;

public class BuffDataBolt(double damageRatio, float cooldown) : BuffData
{
    public double damageRatio = damageRatio;
    public float cooldown = cooldown;
    public float timerVisual;
    public float castThunderDelay;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        ReadyCycle.UpdateVisual(this, ref timerVisual, dt);
        if (castThunderDelay > 0)
        {
            castThunderDelay -= dt;
            if (castThunderDelay <= 0)
                TotemStrikes.CastThunder(buff, damageRatio);
        }

        ReadyCycle.Recharge(this, cooldown, dt);
    }

    public override void OnCastSpellSelf(Buff buff, Skill skill)
    {
        if (!genericFlag)
            return;
        genericFlag = false;
        timerVisual = 1f;
        castThunderDelay = 1f;
    }
}
