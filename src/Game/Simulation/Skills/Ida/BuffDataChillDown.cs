/*
 * Cools the weapon by coolRatio on a kill, provided the buff's owner is a Hero.
 */
namespace Simulation;

public class BuffDataChillDown : BuffData
{
    public float coolRatio;

    public override void OnKilled(Buff buff, UnitHealthy killed)
    {
        if (buff.by is Hero owner)
            owner.CoolWeapon(coolRatio);
    }
}
