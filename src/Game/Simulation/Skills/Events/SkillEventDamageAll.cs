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
        double amount = GetAmount(by, damageInDps, damageInTeamDps);
        by.DamageAll(CreateDamage(by, amount, damageType, canCrit));
    }
}
