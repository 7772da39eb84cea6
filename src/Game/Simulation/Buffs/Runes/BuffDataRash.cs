/*
 * Holds a delay, a charge requirement and a timer that starts at zero, under the id Rash.
 */
namespace Simulation;

public class BuffDataRash : BuffData
{
    public float delay;
    public int chargeRequired;
    public float timer;

    public BuffDataRash(float delay, int chargeRequired)
    {
        this.delay = delay;
        this.chargeRequired = chargeRequired;
        id = BuffIds.Rash;
    }
}
