/*
 * Rolls a 0.15 chance on any death to give a TotemEarth owner chargeAdd charges; other owners gain
 * nothing.
 */
namespace Simulation;

public class BuffDataRemmants : BuffData
{
    public const float CHANCE = 0.15f;

    public int chargeAdd;

    public override void OnDeathAny(Buff buff, UnitHealthy dead)
    {
        if (GameMath.Roll(CHANCE) && buff.by is TotemEarth totem)
            totem.AddCharge(chargeAdd);
    }
}
