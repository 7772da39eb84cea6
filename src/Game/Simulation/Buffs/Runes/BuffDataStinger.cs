/*
 * Holds a delay and a timer that starts at zero, under the id Stinger.
 */
namespace Simulation;

public class BuffDataStinger : BuffData
{
    public float delay;
    public float timer;

    public BuffDataStinger(float delay)
    {
        this.delay = delay;
        id = BuffIds.Stinger;
    }
}
