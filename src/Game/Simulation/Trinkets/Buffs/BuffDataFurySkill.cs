namespace Simulation;

public class BuffDataFurySkill(float decrease) : BuffData
{
    public float decrease = decrease;

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (buff.by is Hero hero && !hero.IsAlly(target))
            hero.DecreaseAllCooldowns(decrease);
    }
}
