namespace Simulation;

public class SkillConditionAliveAllies : SkillCondition
{
    public int numRequiredAllies;

    public SkillConditionAliveAllies(int numRequired) => numRequiredAllies = numRequired;

    public override bool IsNotOkay(Unit by)
    {
        int alive = 0;
        foreach (UnitHealthy ally in by.GetAllies())
        {
            if (ally != by && ally.IsAlive())
            {
                alive++;
            }
        }
        return alive < numRequiredAllies;
    }
}
