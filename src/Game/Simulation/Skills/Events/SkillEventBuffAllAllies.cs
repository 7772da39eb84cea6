namespace Simulation;

public class SkillEventBuffAllAllies : SkillEvent
{
    public BuffData buff;
    public bool applySelf = true;

    public override void Apply(Unit by) => throw new NotImplementedException();
}
