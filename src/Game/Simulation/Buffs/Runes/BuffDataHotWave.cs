/*
 * Pairs a percentage with an area size, under the id DamageArea1.
 */
namespace Simulation;

public class BuffDataHotWave : BuffData
{
    public double percentage;
    /// <summary>The radius, squared.</summary>
    public float r2;

    public BuffDataHotWave(double percentage, float radius)
    {
        this.percentage = percentage;
        // A radius of 0.5 is stored as 0.25, so compare it with squared distances.
        r2 = radius * radius;
        id = BuffIds.DamageArea1;
    }
}
