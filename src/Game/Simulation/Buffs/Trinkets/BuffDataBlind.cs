/*
 * Keeps the chance to apply apart from the miss chance it carries.
 */
namespace Simulation;

public class BuffDataBlind(float chance, float duration, float missChance) : BuffData
{
    public float chance = chance;
    public float duration = duration;
    public float missChance = missChance;
}
