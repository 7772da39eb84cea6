namespace Simulation;

public class BuffDataCurse(float chance, float duration, double damageTakeFactorAdd) : BuffData
{
    public float chance = chance;
    public float duration = duration;
    public double damageTakeFactorAdd = damageTakeFactorAdd;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (!BuffTools.IsFoe(buff, target) || !GameMath.Roll(chance))
            return;
        target.AddBuff(
            new BuffDataDefense
            {
                id = BuffIds.Defense10,
                visuals = VISUAL_BIT_OFFSET_DEFENSELESS,
                damageTakenFactor = 1 + damageTakeFactorAdd,
                dur = duration,
            },
            0,
            false);
    }
}
