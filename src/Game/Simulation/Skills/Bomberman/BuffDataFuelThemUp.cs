namespace Simulation;

public class BuffDataFuelThemUp : BuffData
{
    public float cooldownDecrease;

    public override void OnDeathAlly(Buff buff, UnitHealthy dead)
    {
        if (buff.by is Hero owner)
            owner.DecreaseSkillCooldown(typeof(SkillDataBaseSelfDestruct), cooldownDecrease);
    }
}
