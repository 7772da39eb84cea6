namespace Simulation;

public class SkillEventBuffAllOpponents : SkillEvent
{
    public BuffData buff;

    public override void Apply(Unit by)
    {
        IReadOnlyList<UnitHealthy> opponents = by.GetOpponents();
        for (int i = 0; i < opponents.Count; i++)
            opponents[i].AddBuff(buff, 0, false);
    }
}
