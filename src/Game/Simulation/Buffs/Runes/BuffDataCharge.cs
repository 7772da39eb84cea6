/*
 * Carries the integer chargeRed, set at construction, under the id Charge.
 */
namespace Simulation;

public class BuffDataCharge : BuffData
{
    public int chargeRed;

    public BuffDataCharge(int chargeRed)
    {
        this.chargeRed = chargeRed;
        id = BuffIds.Charge;
    }
}
