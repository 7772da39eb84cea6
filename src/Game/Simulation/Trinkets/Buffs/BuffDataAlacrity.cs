namespace Simulation;

public class BuffDataAlacrity(float cdReduce, float cooldown) : BuffData
{
    public float cdReduce = cdReduce;
    public float cooldown = cooldown;
    public float timerVisual;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        ReadyCycle.Update(this, ref timerVisual, cooldown, dt);

    public override void OnKilled(Buff buff, UnitHealthy killed)
    {
        if (!genericFlag || !BuffTools.IsFoe(buff, killed) || buff.by is not Hero hero)
            return;
        genericFlag = false;
        timerVisual = 1f;
        hero.DecreaseAllCooldowns(cdReduce);
    }
}
