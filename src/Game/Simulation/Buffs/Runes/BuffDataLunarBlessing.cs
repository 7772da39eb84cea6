/*
 * Carries one increase, set at construction, under the id LunarBlessing.
 */
namespace Simulation;

public class BuffDataLunarBlessing : BuffData
{
    public float inc;

    public BuffDataLunarBlessing(float inc)
    {
        this.inc = inc;
        id = BuffIds.LunarBlessing;
    }
}
