namespace Simulation;

public class BuffDataBlind(float chance, float duration, float missChance) : BuffData
{
    public float chance = chance;
    public float duration = duration;
    public float missChance = missChance;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (!BuffTools.IsFoe(buff, target) || !GameMath.Roll(chance))
            return;
        target.AddBuff(
            new BuffDataMissChanceAdd
            {
                id = BuffIds.MissChanceAdd,
                visuals = VISUAL_BIT_OFFSET_MISS,
                dur = duration,
                missChanceAdd = missChance,
            },
            0,
            false);
    }
}
