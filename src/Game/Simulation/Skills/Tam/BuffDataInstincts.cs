namespace Simulation;

/// <summary>Every CrowAttack brings Roar nearer.</summary>
public class BuffDataInstincts : BuffData
{
    public float cooldownReductionAmount;

    public override void OnCastSpellSelf(Buff buff, Skill skill)
    {
        if (skill.GetDataBase() is SkillDataBaseCrowAttack && buff.by is Hero owner)
            owner.DecreaseSkillCooldown(typeof(SkillDataBaseRoar), cooldownReductionAmount);
    }
}
