namespace Simulation;

/// <summary>Curses every new wave for as long as the buff itself still runs.</summary>
public class BuffDataCurseAll : BuffData
{
    public double damageTakenFactor;

    public override void OnNewEnemies(Buff buff)
    {
        var curse = new BuffDataDefense() { id = BuffIds.Defense5, dur = buff.GetTimeRemaining(), damageTakenFactor = damageTakenFactor };
        List<Enemy> enemies = buff.world.activeChallenge.enemies;
        for (int i = 0; i < enemies.Count; i++)
            enemies[i].AddBuff(curse, 0, false);
    }
}
