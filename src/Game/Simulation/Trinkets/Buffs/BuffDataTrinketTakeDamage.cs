namespace Simulation;

public class BuffDataTrinketTakeDamage : BuffData
{
    public override void OnTakenDamage(Buff buff, Unit attacker, Damage damage) => TrinketProgress.Count(buff);
}
