namespace Simulation;

public class SkillEventBuffSelf : SkillEvent
{
    public BuffData buff;

    public override void Apply(Unit by) => throw new NotImplementedException();
}
