namespace Simulation;

/// <summary>One other living ally gets all the buffs; the caster, when no other lives.</summary>
public class SkillEventBuffRandomAlly : SkillEvent
{
    public List<BuffData> buffs;

    public override void Apply(Unit by)
    {
        Unit chosen = by.world.GetRandomAliveHeroExcluding(by) ?? by;
        foreach (BuffData buff in buffs)
            chosen.AddBuff(buff, 0, false);
    }
}
