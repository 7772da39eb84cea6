namespace Simulation;

public class SkillEventVisualEffect : SkillEvent
{
    public VisualEffect visualEffect;

    public override void Apply(Unit by)
    {
        visualEffect.time = 0f;
        visualEffect.pos = by.pos;
        by.world.visualEffects.Add(visualEffect);
    }
}
