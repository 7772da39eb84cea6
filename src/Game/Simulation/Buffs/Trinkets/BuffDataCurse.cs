/*
 * Holds a chance, a duration and the amount to add to damage taken.
 */
namespace Simulation;

public class BuffDataCurse(float chance, float duration, double damageTakeFactorAdd) : BuffData
{
    public float chance = chance;
    public float duration = duration;
    public double damageTakeFactorAdd = damageTakeFactorAdd;
}
