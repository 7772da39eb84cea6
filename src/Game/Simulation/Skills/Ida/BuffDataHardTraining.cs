namespace Simulation;

/// <summary>Every hit of an ordinary attack brings ShockWave nearer.</summary>
public class BuffDataHardTraining : BuffData
{
    public float cooldownDecrease;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (buff.by is Hero owner && !owner.IsUsingSkill())
            owner.DecreaseSkillCooldown(typeof(SkillDataBaseShockWave), cooldownDecrease);
    }
}
