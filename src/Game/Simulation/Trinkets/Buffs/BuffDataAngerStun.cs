namespace Simulation;

/// <summary>Stuns all enemies after a number of hits taken, even from a friend. A dodged hit counts twice.</summary>
public class BuffDataAngerStun(float stunDur, int triggerNum) : BuffData
{
    public float stunDur = stunDur;
    public int triggerNum = triggerNum;
    public int hitCounter;

    public override void OnTakenDamage(Buff buff, Unit attacker, Damage damage) => CountHit(buff);

    public override void OnDodged(Buff buff, Unit attacker, Damage damage) => CountHit(buff);

    private void CountHit(Buff buff)
    {
        hitCounter++;
        if (hitCounter <= triggerNum)
            return;
        hitCounter = 0;
        BuffTools.AddToOpponents(buff.by, new BuffDataStun { id = BuffIds.Stun8, dur = stunDur });
    }
}
