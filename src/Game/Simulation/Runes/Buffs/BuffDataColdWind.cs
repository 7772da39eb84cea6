namespace Simulation;

/// <summary>Critical hits slow down.</summary>
public class BuffDataColdWind : BuffData
{
    public float duration;
    public float attackSpeed;

    public BuffDataColdWind(float duration, float attackSpeed)
    {
        this.duration = duration;
        this.attackSpeed = attackSpeed;
        id = BuffIds.ColdWind;
    }

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (!damage.isCrit)
            return;
        var slow = new BuffDataAttackSpeed()
        {
            id = BuffIds.AttackSpeed7,
            dur = duration,
            visuals = VISUAL_BIT_OFFSET_ATTACK_SLOW,
            attackSpeedAdd = -attackSpeed,
        };
        target.AddBuff(slow, 0, false);
    }
}
