/*
 * Holds three reduction values, each zero until the creator sets it.
 */
namespace Simulation;

public class BuffDataSkillReduceUpgradeCost : BuffData
{
    public double reductionMax;
    public double reductionOnSkill;
    public double reductionRatio;
}
