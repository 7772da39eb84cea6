/*
 * Rolls chance after the owner deals damage and, on success, puts the configured attack speed
 * effect on the target.
 */
namespace Simulation;

public class BuffDataVenomSticks : BuffData
{
    public float chance;
    public BuffDataAttackSpeed effect;

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (GameMath.Roll(chance))
            target.AddBuff(effect, 0, false);
    }
}
