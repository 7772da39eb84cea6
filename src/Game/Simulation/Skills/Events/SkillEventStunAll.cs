namespace Simulation;

public class SkillEventStunAll : SkillEvent
{
    public BuffDataStun effect;

    public override void Apply(Unit by)
    {
        IReadOnlyList<UnitHealthy> opponents = by.GetOpponents();
        for (int i = 0; i < opponents.Count; i++)
            opponents[i].AddBuff(effect, 0, false);
    }
}
