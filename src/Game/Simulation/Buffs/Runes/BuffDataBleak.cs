/*
 * Carries one speed factor, set at construction, under the id Bleak.
 */
namespace Simulation;

public class BuffDataBleak : BuffData
{
    public float speedFactor;

    public BuffDataBleak(float speedFactor)
    {
        this.speedFactor = speedFactor;
        id = BuffIds.Bleak;
    }
}
