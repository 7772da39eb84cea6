namespace Simulation;

public class BuffEventStealGold : BuffEvent
{
    public double goldFactor;

    public override void Apply(Unit by, World world)
    {
        BuffTools.DropGoldOfWave(by, world, goldFactor, 0f);
        List<Enemy> enemies = world.activeChallenge.enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (enemies[i].IsAlive() && enemies[i].IsBoss())
                world.OnVStealFromBoss();
        }
    }
}
