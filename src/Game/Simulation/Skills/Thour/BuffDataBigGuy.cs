/*
 * Shortens the revival wait of one dead hero whenever the owner takes damage.
 */
namespace Simulation;

/// <summary>Every hit taken brings the hero with the longest wait nearer its revival.</summary>
public class BuffDataBigGuy : BuffData
{
    public float reviveDecPerHit;

    public override void OnTakenDamage(Buff buff, Unit attacker, Damage damage)
    {
        Hero? longest = null;
        float timeLeft = 0f;
        List<Hero> heroes = buff.world.heroes;
        for (int i = 0; i < heroes.Count; i++)
        {
            // The strict comparison keeps the earlier hero on a tie and skips one with no time
            // left, so longest can stay null.
            if (heroes[i].IsDead() && heroes[i].GetTillReviveTime() > timeLeft)
            {
                longest = heroes[i];
                timeLeft = longest.GetTillReviveTime();
            }
        }
        longest?.SetTillReviveTime(Math.Max(0f, timeLeft - reviveDecPerHit));
    }
}
