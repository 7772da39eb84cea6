namespace Simulation;

/// <summary>Every new wave strengthens the owner by the number of its enemies.</summary>
public class BuffDataLetThemCome : BuffDataMeetWave
{
    public float effectDur;
    public double damageAddPerEnemy;

    protected override void Meet(Buff buff) => buff.by.AddBuff(
        new BuffDataDamage
        {
            id = BuffIds.Damage5,
            isStackable = true,
            dur = effectDur,
            // The fallen of the last wave are still there.
            damageAdd = damageAddPerEnemy * buff.world.GetNumAliveEnemies(),
        },
        0,
        false);
}
