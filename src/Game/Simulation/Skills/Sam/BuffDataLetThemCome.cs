namespace Simulation;

/// <summary>Every new wave strengthens the owner by the number of its enemies.</summary>
public class BuffDataLetThemCome : BuffDataMeetWave
{
    public float effectDur;
    public double damageAddPerEnemy;

    protected override void Meet(Buff buff, int numEnemies) => buff.by.AddBuff(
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
