namespace Simulation;

public class BuffDataTEMissChance(float chance) : BuffData
{
    /// <summary>Permanent: it stays on an enemy until that dies.</summary>
    public BuffDataMissChanceAdd buffDataMiss = new() { isPermenant = true, missChanceAdd = chance };

    public override void OnNewEnemies(Buff buff)
    {
        List<Enemy> enemies = buff.world.activeChallenge.enemies;
        for (int i = 0; i < enemies.Count; i++)
            enemies[i].AddBuff(buffDataMiss, 0, false);
    }
}
