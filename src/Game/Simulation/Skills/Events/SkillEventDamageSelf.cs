namespace Simulation;

/// <summary>Costs the caster a share of its maximum health, but never its life.</summary>
public class SkillEventDamageSelf : SkillEvent
{
    private const double MIN_HEALTH_RATIO = 0.01;

    public double damagePer;
    public DamageType damageType;

    public override void Apply(Unit by)
    {
        if (by is not UnitHealthy caster)
            return;
        var damage = new Damage(damagePer * caster.GetHealthMax()) { isExact = true, isPure = true };
        caster.TakeDamage(damage, null, MIN_HEALTH_RATIO);
    }
}
