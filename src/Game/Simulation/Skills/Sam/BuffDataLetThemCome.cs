namespace Simulation;

/// <summary>Every new wave strengthens the owner by the number of its enemies.</summary>
public class BuffDataLetThemCome : BuffData
{
    public float effectDur;
    public double damageAddPerEnemy;

    public override void OnNewWave(Buff buff) => buff.by.AddBuff(
        new BuffDataDamage
        {
            id = BuffIds.Damage5,
            isStackable = true,
            dur = effectDur,
            damageAdd = damageAddPerEnemy * buff.world.activeChallenge.enemies.Count,
        },
        0,
        false);
}
