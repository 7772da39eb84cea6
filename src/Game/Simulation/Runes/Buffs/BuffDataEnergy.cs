/*
 * Gives the owner a fixed charge from the opponent-death hook, without looking at who made the
 * kill.
 */
namespace Simulation;

/// <summary>Every dead enemy charges the ring.</summary>
public class BuffDataEnergy : BuffData
{
    public int chargeToEarn;

    public BuffDataEnergy(int chargeToEarn)
    {
        this.chargeToEarn = chargeToEarn;
        id = BuffIds.Energy;
    }

    public override void OnOpponentDeath(Buff buff, UnitHealthy dead) => buff.by.AddCharge(chargeToEarn);
}
