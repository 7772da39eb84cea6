namespace Simulation;

/// <summary>Some waves attack slower at first.</summary>
public class BuffDataConfusingPresence : BuffData
{
    public float chance;
    public BuffDataAttackSpeed effect;

    public override void OnNewWave(Buff buff)
    {
        if (!GameMath.Roll(chance))
            return;
        if (buff.world.activeChallenge.IsThereAliveEnemy())
            BuffTools.AddToOpponents(buff.by, effect);
        else
            // A rift announces its waves before their enemies, for whom the counter waits.
            buff.genericCounter = 1;
    }

    public override void OnNewEnemies(Buff buff)
    {
        if (buff.genericCounter == 0)
            return;
        buff.ZeroGenericCounter();
        BuffTools.AddToOpponents(buff.by, effect);
    }
}
