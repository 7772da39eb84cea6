/*
 * Holds healRatio as a float, zero until the creator sets it.
 */
namespace Simulation;

public class BuffDataSkillLifeSteal : BuffData
{
    public float healRatio;
}
