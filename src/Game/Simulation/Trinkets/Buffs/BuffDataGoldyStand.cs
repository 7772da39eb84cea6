namespace Simulation;

/// <summary>After a number of hits taken the next attack pays gold. A dodged hit counts twice.</summary>
public class BuffDataGoldyStand(int attackCount, float extraGoldPercentage) : BuffData
{
    private const int NUM_COINS = 10;

    public int attackCount = attackCount;
    public float extraGoldPercentage = extraGoldPercentage;
    public int hitCounter;

    public override void OnTakenDamage(Buff buff, Unit attacker, Damage damage) => hitCounter++;

    public override void OnDodged(Buff buff, Unit attacker, Damage damage) => hitCounter++;

    public override void OnDeathSelf(Buff buff) => hitCounter = 0;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (hitCounter < attackCount || !BuffTools.IsFoe(buff, target))
            return;
        hitCounter = 0;
        BuffTools.DropGold(buff.world, target.statCache.goldToDrop * extraGoldPercentage, NUM_COINS, buff.by.pos, buff.by.pos.Y);
    }
}
