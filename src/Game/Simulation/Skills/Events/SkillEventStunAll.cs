namespace Simulation;

public class SkillEventStunAll : SkillEvent
{
    public BuffDataStun effect;

    public override void Apply(Unit by) => throw new NotImplementedException();
}
