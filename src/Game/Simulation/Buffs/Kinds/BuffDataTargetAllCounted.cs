namespace Simulation;

/// <summary>Marks a unit whose attacks reach every opponent, for a number of hits.</summary>
public class BuffDataTargetAllCounted : BuffData
{
    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage) => buff.DecreaseLifeCounter();
}
