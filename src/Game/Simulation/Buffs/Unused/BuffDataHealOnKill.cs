/*
 * Heals the owner on a kill and then notifies the world; an owner that is not UnitHealthy triggers
 * neither.
 */
namespace Simulation;

public class BuffDataHealOnKill : BuffData
{
    public double healRatio;

    public override void OnKilled(Buff buff, UnitHealthy killed)
    {
        if (buff.by is not UnitHealthy owner)
            return;
        owner.Heal(healRatio);
        buff.world.OnLiaStealHealth();
    }
}
