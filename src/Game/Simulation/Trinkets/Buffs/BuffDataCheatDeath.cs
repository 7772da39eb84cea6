namespace Simulation;

/// <summary>Heals its owner at the hit that would have killed it.</summary>
public class BuffDataCheatDeath(double health, float cooldown) : BuffData
{
    public double health = health;
    public float cooldown = cooldown;
    public float timerVisual;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        ReadyCycle.Update(this, ref timerVisual, cooldown, dt);

    public override void OnDeathSelf(Buff buff)
    {
        if (!genericFlag || buff.by is not Hero hero)
            return;
        genericFlag = false;
        timerVisual = 1f;
        hero.HealWithoutCallback(health);
    }
}
