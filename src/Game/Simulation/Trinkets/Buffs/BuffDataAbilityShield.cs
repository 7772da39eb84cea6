namespace Simulation;

public class BuffDataAbilityShield(float reduction, float duration) : BuffData
{
    public float reduction = reduction;
    public float duration = duration;

    public override void OnCastSpellSelf(Buff buff, Skill skill) => genericTimer = duration;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        genericTimer -= dt;
        if (genericTimer > 0)
        {
            totEffect.damageTakenFactor *= reduction;
            visuals = VISUAL_BIT_OFFSET_SHIELD;
        }
        else
        {
            visuals = 0;
        }
    }
}
