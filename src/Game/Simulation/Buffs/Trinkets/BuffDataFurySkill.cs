/*
 * Holds a single decrease, with no duration or cooldown beside it.
 */
namespace Simulation;

public class BuffDataFurySkill(float decrease) : BuffData
{
    public float decrease = decrease;
}
