namespace Simulation;

public class SkillEventVisualEffect : SkillEvent
{
    public VisualEffect visualEffect;

    public override void Apply(Unit by) => throw new NotImplementedException();
}
