namespace Simulation;

/// <summary>After enough kills, one hit takes twice the health of any enemy but a boss.</summary>
public class BuffDataOneShot : BuffData
{
    public int reqNumKill;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (buff.genericCounter < reqNumKill || target is not Enemy enemy || enemy.IsBoss())
            return;
        // Missed shots and those at the fallen pass here, too.
        if (damage.isMissed || !enemy.IsAlive())
            return;
        damage.amount = 2 * target.GetHealthMax();
        buff.ZeroGenericCounter();
    }

    public override void OnKilled(Buff buff, UnitHealthy killed) => buff.IncreaseGenericCounter();
}
