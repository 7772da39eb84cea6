/*
 * Pairs a reduction with its duration, both copied from the constructor.
 */
namespace Simulation;

public class BuffDataAbilityShield(float reduction, float duration) : BuffData
{
    public float reduction = reduction;
    public float duration = duration;
}
