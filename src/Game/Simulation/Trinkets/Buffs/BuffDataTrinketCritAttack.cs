namespace Simulation;

public class BuffDataTrinketCritAttack : BuffData
{
    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (damage.isCrit)
            TrinketProgress.Count(buff);
    }
}
