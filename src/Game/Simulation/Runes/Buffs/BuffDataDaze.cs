namespace Simulation;

/// <summary>Thunderbolts leave their target open to damage.</summary>
public class BuffDataDaze : BuffData
{
    public double damageTakenFactor;

    public BuffDataDaze(double damageTakenFactor)
    {
        this.damageTakenFactor = damageTakenFactor;
        id = BuffIds.Daze;
    }

    public override void OnAfterThunderbolt(Buff buff, UnitHealthy target, Damage damage, bool isSecondary) =>
        target.AddBuff(new BuffDataDefense { id = BuffIds.Defense0, dur = 5f, damageTakenFactor = 1 + damageTakenFactor }, 0, false);
}
