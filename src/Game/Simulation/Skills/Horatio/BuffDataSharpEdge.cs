namespace Simulation;

/// <summary>Critical hits leave the target open. One mark serves every target.</summary>
public class BuffDataSharpEdge : BuffData
{
    public BuffDataDefense effect;

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (damage.isCrit)
            target.AddBuff(effect, 0, false);
    }
}
