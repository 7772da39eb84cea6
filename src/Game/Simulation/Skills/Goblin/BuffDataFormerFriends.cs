namespace Simulation;

/// <summary>Bosses are weaker when they arrive. One effect serves every boss.</summary>
public class BuffDataFormerFriends : BuffData
{
    public BuffDataDamage effect;

    public override void OnNewEnemies(Buff buff)
    {
        List<Enemy> enemies = buff.world.activeChallenge.enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (enemies[i].IsBoss())
                enemies[i].AddBuff(effect, 0, false);
        }
    }
}
