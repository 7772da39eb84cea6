namespace Simulation;

public class SkillEventDamageSelf : SkillEvent
{
    public double damagePer;
    public DamageType damageType;

    public override void Apply(Unit by) => throw new NotImplementedException();
}
