/*
 * Carries one speed factor, set at construction, under the id IceBlast.
 */
namespace Simulation;

public class BuffDataIceBlast : BuffData
{
    public float speedFactor;

    public BuffDataIceBlast(float speedFactor)
    {
        this.speedFactor = speedFactor;
        id = BuffIds.IceBlast;
    }
}
