/*
 * Carries one critical-hit chance, set at construction, under the id Stormer.
 */
namespace Simulation;

public class BuffDataStormer : BuffData
{
    public float critChance;

    public BuffDataStormer(float critChance)
    {
        this.critChance = critChance;
        id = BuffIds.Stormer;
    }
}
