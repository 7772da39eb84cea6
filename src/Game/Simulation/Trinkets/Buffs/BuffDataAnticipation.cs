namespace Simulation;

public class BuffDataAnticipation(double critFactorAdd, float duration, float cooldown) : BuffData
{
    public double critFactorAdd = critFactorAdd;
    public float duration = duration;
    public float cooldown = cooldown;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        ReadyCycle.Recharge(this, cooldown, dt);

    public override void OnCastSpellSelf(Buff buff, Skill skill)
    {
        if (!genericFlag)
            return;
        genericFlag = false;
        buff.by.AddBuff(
            new BuffDataCritFactor
            {
                id = BuffIds.CritFactor3,
                visuals = VISUAL_BIT_OFFSET_TRINKET,
                critFactorAdd = critFactorAdd,
                dur = duration,
            },
            0,
            false);
    }
}
