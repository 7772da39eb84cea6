namespace Simulation;

/// <summary>No skill has it.</summary>
public class SkillConditionAliveAllies : SkillCondition
{
    public int numRequiredAllies;

    public SkillConditionAliveAllies(int numRequired) => numRequiredAllies = numRequired;

    public override bool IsNotOkay(Unit by)
    {
        int alive = 0;
        IReadOnlyList<UnitHealthy> allies = by.GetAllies();
        for (int i = 0; i < allies.Count; i++)
        {
            if (allies[i] != by && allies[i].IsAlive())
                alive++;
        }
        return alive < numRequiredAllies;
    }
}
