namespace Simulation;

/// <summary>A scenery and the kinds of enemies that live in it.</summary>
public class Environment(
    Environment.Bg bg,
    List<EnemyDataBase> enemiesRegular,
    List<EnemyDataBase>? enemiesBoss,
    List<EnemyDataBase>? enemiesEpic,
    EnemyDataBase? enemyChest)
{
    public enum Bg
    {
        DUNGEON = 0,
        DESERT = 1,
        VILLAGE = 2,
        FOREST = 3,
        DEAD_LAND = 4,
        LAVA = 5,
        RIFT_DUNGEON = 6,
    }

    public Bg bg = bg;
    /// <summary>Drawn by their <see cref="EnemyDataBase.spawnProb"/>.</summary>
    public List<EnemyDataBase> enemiesRegular = enemiesRegular;
    public List<EnemyDataBase>? enemiesBoss = enemiesBoss;
    public List<EnemyDataBase>? enemiesEpic = enemiesEpic;
    public EnemyDataBase? enemyChest = enemyChest;
}
