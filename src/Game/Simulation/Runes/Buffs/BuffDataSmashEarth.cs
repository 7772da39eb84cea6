/*
 * Lengthens the earth ring's duration in the unit stats and, in the separate world pass, adds a
 * share of the heroes' summed damage to the ring's.
 */
namespace Simulation;

/// <summary>The ring borrows from the heroes' strength; showers take longer to charge.</summary>
public class BuffDataSmashEarth : BuffData
{
    public double dmgRatio;
    public float durationAdd;

    public BuffDataSmashEarth(double dmgRatio, float durationAdd)
    {
        this.dmgRatio = dmgRatio;
        this.durationAdd = durationAdd;
        id = BuffIds.SmashEarth;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.totemEarthDurationAdd += durationAdd;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff)
    {
        double heroDamage = 0;
        List<Hero> heroes = buff.world.heroes;
        for (int i = 0; i < heroes.Count; i++)
        {
            // The fallen lend nothing; with nobody alive the sum stays 0.
            if (heroes[i].IsAlive())
                heroDamage += heroes[i].GetDamage();
        }
        // Three heroes of 100 damage at a ratio of 0.03 add 9.
        totEffect.totemDamageAdd += heroDamage * dmgRatio;
    }
}
