namespace Simulation;

/// <summary>Stuns the whole side of the attacker after a number of hits. A dodged hit counts twice.</summary>
public class BuffDataAngerStun(float stunDur, int triggerNum) : BuffData
{
    public float stunDur = stunDur;
    public int triggerNum = triggerNum;
    public int hitCounter;

    public override void OnTakenDamage(Buff buff, Unit attacker, Damage damage) => CountHit(attacker);

    public override void OnDodged(Buff buff, Unit attacker, Damage damage) => CountHit(attacker);

    private void CountHit(Unit attacker)
    {
        hitCounter++;
        if (hitCounter <= triggerNum)
            return;
        hitCounter = 0;
        var stun = new BuffDataStun() { id = BuffIds.Stun8, dur = stunDur };
        IReadOnlyList<UnitHealthy> attackers = attacker.GetAllies();
        for (int i = 0; i < attackers.Count; i++)
            attackers[i].AddBuff(stun, 0, false);
    }
}
