namespace Simulation;

/// <summary>One hit on every opponent; they share its critical roll.</summary>
public class SkillEventDamageAll : SkillEvent
{
    public double damageInDps;
    public double damageInTeamDps;
    public DamageType damageType;
    public bool canCrit;

    public override void Apply(Unit by)
    {
        var damage = new Damage(BuffTools.GetDamageAmount(by, damageInDps, damageInTeamDps)) { type = damageType };
        if (canCrit)
            BuffTools.RollCrit(by, damage);
        by.DamageAll(damage);
    }
}
