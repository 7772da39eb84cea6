namespace Simulation;

/// <summary>Some hits mark their target for the totem. One mark serves every target.</summary>
public class BuffDataMark : BuffData
{
    public float chance;
    public BuffDataMarked effect;

    public BuffDataMark(float chance, double damageBonus)
    {
        this.chance = chance;
        effect = new BuffDataMarked(damageBonus, 1) { id = BuffIds.Marked, dur = float.PositiveInfinity };
        effect.visuals |= VISUAL_BIT_OFFSET_MARK;
    }

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (GameMath.Roll(chance))
            target.AddBuff(effect, 0, false);
    }
}
