namespace Simulation;

public class SkillEventStunAll : SkillEvent
{
    public BuffDataStun effect;

    public override void Apply(Unit by) => BuffTools.AddToOpponents(by, effect);
}
