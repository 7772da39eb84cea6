/*
 * Holds a stun chance, a stun duration and a damage addition.
 */
namespace Simulation;

public class BuffDataTEStun(float chance, float stunDur, double damageAdd) : BuffData
{
    public float chance = chance;
    public float stunDur = stunDur;
    public double damageAdd = damageAdd;
}
