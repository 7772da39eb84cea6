namespace Simulation;

public class BuffDataTEStun(float chance, float stunDur, double damageAdd) : BuffData
{
    public float chance = chance;
    public float stunDur = stunDur;
    public double damageAdd = damageAdd;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (!BuffTools.IsFoe(buff, target) || !GameMath.Roll(chance))
            return;
        damage.amount *= 1 + damageAdd;
        target.AddBuff(new BuffDataStun { id = BuffIds.Stun8, dur = stunDur }, 0, false);
    }
}
