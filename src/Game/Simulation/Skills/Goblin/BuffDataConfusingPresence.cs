namespace Simulation;

/// <summary>Some waves attack slower at first.</summary>
public class BuffDataConfusingPresence : BuffData
{
    public float chance;
    public BuffDataAttackSpeed effect;

    private bool waitsForEnemies;

    public override void OnNewWave(Buff buff)
    {
        if (!GameMath.Roll(chance))
            return;
        // A rift announces its waves before their enemies.
        waitsForEnemies = !buff.world.activeChallenge.IsThereAliveEnemy();
        if (!waitsForEnemies)
            BuffTools.AddToOpponents(buff.by, effect);
    }

    public override void OnNewEnemies(Buff buff)
    {
        if (waitsForEnemies)
            BuffTools.AddToOpponents(buff.by, effect);
        waitsForEnemies = false;
    }
}
