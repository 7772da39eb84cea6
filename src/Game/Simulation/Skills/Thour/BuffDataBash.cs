/*
 * Rolls for a bash before the damage, so that the hit can be multiplied, and keeps the result in a
 * field until the stun is added after the damage.
 */
namespace Simulation;

public class BuffDataBash : BuffData
{
    public float chance;
    public BuffDataStun effect;
    public double damageFactor;
    public bool bashJustHappened;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        bashJustHappened = GameMath.Roll(chance);
        if (bashJustHappened)
            damage.amount *= damageFactor;
    }

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (!bashJustHappened)
            return;
        target.AddBuff(effect, 0, false);
        bashJustHappened = false;
    }
}
