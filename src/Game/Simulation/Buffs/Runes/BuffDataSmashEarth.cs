/*
 * Pairs a damage ratio with a duration bonus, both set at construction, under the id SmashEarth.
 */
namespace Simulation;

public class BuffDataSmashEarth : BuffData
{
    public double dmgRatio;
    public float durationAdd;

    public BuffDataSmashEarth(double dmgRatio, float durationAdd)
    {
        this.dmgRatio = dmgRatio;
        this.durationAdd = durationAdd;
        id = BuffIds.SmashEarth;
    }
}
