namespace Simulation;

/// <summary>Every new wave strengthens the owner by the number of its enemies.</summary>
public class BuffDataLetThemCome : BuffData
{
    public float effectDur;
    public double damageAddPerEnemy;

    public override void OnNewWave(Buff buff)
    {
        if (buff.world.activeChallenge.IsThereAliveEnemy())
            Strengthen(buff, buff.world.activeChallenge.enemies.Count);
        else
            // A rift announces its waves before their enemies, for whom the counter waits.
            buff.genericCounter = 1;
    }

    public override void OnNewEnemies(Buff buff)
    {
        if (buff.genericCounter == 0)
            return;
        buff.ZeroGenericCounter();
        // The fallen of the last wave are still there.
        Strengthen(buff, buff.world.GetNumAliveEnemies());
    }

    private void Strengthen(Buff buff, int numEnemies) => buff.by.AddBuff(
        new BuffDataDamage
        {
            id = BuffIds.Damage5,
            isStackable = true,
            dur = effectDur,
            damageAdd = damageAddPerEnemy * numEnemies,
        },
        0,
        false);
}
