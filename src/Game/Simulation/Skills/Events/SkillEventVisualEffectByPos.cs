namespace Simulation;

public class SkillEventVisualEffectByPos : SkillEvent
{
    public VisualEffect visualEffect;
    public Vector3 relativePos;

    public override void Apply(Unit by) => throw new NotImplementedException();
}
