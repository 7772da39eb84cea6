namespace Simulation;

/// <summary>Every hit brings CrowAttack nearer.</summary>
public class BuffDataCallOfWild : BuffData
{
    public float durDecrease;

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (buff.by is Hero owner)
            owner.DecreaseSkillCooldown(typeof(SkillDataBaseCrowAttack), durDecrease);
    }
}
