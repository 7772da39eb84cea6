namespace Simulation;

public class SkillEventBuffRandomAlly : SkillEvent
{
    public List<BuffData> buffs;

    public override void Apply(Unit by) => throw new NotImplementedException();
}
