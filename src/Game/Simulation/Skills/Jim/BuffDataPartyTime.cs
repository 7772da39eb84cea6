namespace Simulation;

/// <summary>Every beaten boss strengthens the whole party.</summary>
public class BuffDataPartyTime : BuffData
{
    public BuffDataDamage effect;

    public override void OnOpponentDeath(Buff buff, UnitHealthy dead)
    {
        if (dead is Enemy enemy && enemy.IsBoss())
            BuffTools.AddToOpponents(enemy, effect);
    }
}
