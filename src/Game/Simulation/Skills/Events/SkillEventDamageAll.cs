namespace Simulation;

public class SkillEventDamageAll : SkillEvent
{
    public double damageInDps;
    public double damageInTeamDps;
    public DamageType damageType;
    public bool canCrit;

    public override void Apply(Unit by) => throw new NotImplementedException();
}
