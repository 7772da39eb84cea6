namespace Simulation;

public class SkillEventDamageSelfWithoutKilling : SkillEvent
{
    public double healthRatio;

    public override void Apply(Unit by) => throw new NotImplementedException();
}
