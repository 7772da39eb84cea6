namespace Simulation;

public class SkillEventZeroBuffGenericCounter : SkillEvent
{
    public Type buffType;

    public override void Apply(Unit by) => throw new NotImplementedException();
}
