namespace Simulation;

/// <summary>Answers every new wave as soon as its enemies are there.</summary>
public abstract class BuffDataMeetWave : BuffData
{
    public override void OnNewWave(Buff buff)
    {
        if (!DoesMeet())
            return;
        if (buff.world.activeChallenge.IsThereAliveEnemy())
            Meet(buff);
        else
            // A rift announces its waves before their enemies, for whom the counter waits.
            buff.genericCounter = 1;
    }

    public override void OnNewEnemies(Buff buff)
    {
        if (buff.genericCounter == 0)
            return;
        buff.ZeroGenericCounter();
        Meet(buff);
    }

    protected virtual bool DoesMeet() => true;

    protected abstract void Meet(Buff buff);
}
