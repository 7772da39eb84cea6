namespace Simulation;

/// <summary>Every unit hit takes more damage for as long as it lives. One mark serves every target.</summary>
public class BuffDataRottenApple : BuffData
{
    public BuffDataDefense effect;

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage) => target.AddBuff(effect, 0, false);
}
