namespace Simulation;

/// <summary>Every skill the owner uses brings all skills of the party nearer.</summary>
public class BuffDataLullaby : BuffData
{
    public float cooldownReductionAmount;

    public override void OnCastSpellSelf(Buff buff, Skill skill)
    {
        List<Hero> heroes = buff.world.heroes;
        for (int i = 0; i < heroes.Count; i++)
            heroes[i].DecreaseSkillCooldowns(cooldownReductionAmount);
    }
}
