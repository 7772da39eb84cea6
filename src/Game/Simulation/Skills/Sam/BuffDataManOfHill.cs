namespace Simulation;

public class BuffDataManOfHill : BuffData
{
    public BuffDataDropGold effect;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        target.AddBuff(effect, 0, false);
        // This very hit may kill: what the target drops is decided then.
        target.UpdateStats(0f);
    }
}
