namespace Simulation;

/// <summary>The ultimate shortens the wait for the automatic skills.</summary>
public class BuffDataUltiCooldownTE(float decreaseCooldown) : BuffData
{
    public float decreaseCooldown = decreaseCooldown;

    public override void OnCastSpellSelf(Buff buff, Skill skill)
    {
        if (buff.by is not Hero hero)
            return;
        SkillTree tree = hero.GetSkillTree();
        if (skill.GetDataBase() != tree.ulti)
            return;
        for (int b = 0; b < tree.branches.Length; b++)
            hero.DecreaseSkillCooldown(tree.branches[b][0].GetType(), decreaseCooldown);
    }
}
