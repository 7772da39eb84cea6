namespace Simulation;

public class BuffDataFrenzy : BuffData
{
    public float attackSpeed;
    public float duration;

    public override void OnCastSpellSelf(Buff buff, Skill skill)
    {
        if (skill.GetDataBase() is not SkillDataBaseCrowAttack)
            return;
        buff.by.AddBuff(
            new BuffDataAttackSpeed
            {
                id = BuffIds.AttackSpeed0,
                dur = duration,
                visuals = VISUAL_BIT_OFFSET_ATTACK_FAST,
                attackSpeedAdd = attackSpeed,
                reloadSpeedAdd = attackSpeed,
            },
            0,
            false);
    }
}
