namespace Simulation;

/// <summary>Every fallen ally gives the owner some time of greater strength.</summary>
public class BuffDataTasteOfRevenge : BuffData
{
    public float addTime;
    public float damageIncrease;
    public float timeMax;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        genericTimer = Math.Max(genericTimer - dt, 0f);
        if (genericTimer > 0f)
        {
            totEffect.damageFactor += damageIncrease;
            visuals |= VISUAL_BIT_OFFSET_DAMAGE_ADD;
        }
        else
        {
            visuals = 0;
        }
    }

    public override void OnDeathAlly(Buff buff, UnitHealthy dead) => genericTimer = Math.Min(timeMax, genericTimer + addTime);
}
