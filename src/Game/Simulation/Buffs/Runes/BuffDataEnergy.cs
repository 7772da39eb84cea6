/*
 * Carries a whole number of charges to earn, under the id Energy.
 */
namespace Simulation;

public class BuffDataEnergy : BuffData
{
    public int chargeToEarn;

    public BuffDataEnergy(int chargeToEarn)
    {
        this.chargeToEarn = chargeToEarn;
        id = BuffIds.Energy;
    }
}
