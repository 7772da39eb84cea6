namespace Simulation;

public class SkillEventDamageSelfWithoutKilling : SkillEvent
{
    public double healthRatio;

    public override void Apply(Unit by)
    {
        if (by is UnitHealthy caster)
            caster.DecrementHealthRatioWithoutKilling(healthRatio);
    }
}
