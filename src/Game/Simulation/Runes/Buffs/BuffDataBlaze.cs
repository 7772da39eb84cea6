namespace Simulation;

/// <summary>Critical hits weaken the enemy.</summary>
public class BuffDataBlaze : BuffData
{
    public BuffDataDamage effect;

    public BuffDataBlaze(double reduction, float duration)
    {
        effect = new BuffDataDamage { id = BuffIds.Damage1, dur = duration, damageAdd = -reduction, visuals = VISUAL_BIT_OFFSET_DAMAGE_DEC };
        id = BuffIds.Blaze;
    }

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (damage.isCrit)
            target.AddBuff(effect, 0, false);
    }
}
