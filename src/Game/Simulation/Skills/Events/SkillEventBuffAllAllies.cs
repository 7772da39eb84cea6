/*
 * Puts the same buff data on each unit from GetAllies, passing over the caster when applySelf is
 * false.
 */
namespace Simulation;

public class SkillEventBuffAllAllies : SkillEvent
{
    public BuffData buff;
    public bool applySelf = true;

    public override void Apply(Unit by)
    {
        IReadOnlyList<UnitHealthy> allies = by.GetAllies();
        for (int i = 0; i < allies.Count; i++)
        {
            if (applySelf || allies[i] != by)
                allies[i].AddBuff(buff, 0, false);
        }
    }
}
