/*
 * Pairs a duration with an attack speed amount, both set at construction, under the id ColdWind.
 */
namespace Simulation;

public class BuffDataColdWind : BuffData
{
    public float duration;
    public float attackSpeed;

    public BuffDataColdWind(float duration, float attackSpeed)
    {
        this.duration = duration;
        this.attackSpeed = attackSpeed;
        id = BuffIds.ColdWind;
    }
}
