namespace Simulation;

public class BuffDataTrinketAttack : BuffData
{
    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage) => TrinketProgress.Count(buff);
}
