namespace Simulation;

public class SkillEventShieldAll : SkillEvent
{
    public double ratio;
    public float dur;

    public override void Apply(Unit by) => throw new NotImplementedException();
}
