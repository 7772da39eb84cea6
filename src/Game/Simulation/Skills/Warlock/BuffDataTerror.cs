namespace Simulation;

/// <summary>Some attackers get the creeps and miss for a while.</summary>
public class BuffDataTerror : BuffData
{
    public float terrorizeChance;
    public float terrorizeDuration;
    public float missChance;

    public override void OnPreTakeDamage(Buff buff, Unit attacker, Damage damage)
    {
        if (!BuffTools.IsFoe(buff, attacker) || !GameMath.Roll(terrorizeChance))
            return;
        attacker.AddBuff(
            new BuffDataMissChanceAdd
            {
                id = BuffIds.MissChanceAddTerror,
                dur = terrorizeDuration,
                visuals = VISUAL_BIT_OFFSET_MISS,
                missChanceAdd = missChance,
            },
            0,
            false);
        if (buff.by.GetId() == HeroIds.WARLOCK)
            buff.world.OnWarlockBlindEnemy();
    }
}
