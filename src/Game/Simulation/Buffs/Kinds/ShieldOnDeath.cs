namespace Simulation;

/// <summary>When its owner dies, one of the others gets a shield. The cooldown belongs to the definition: one for each holder.</summary>
public class ShieldOnDeath(float cooldown, float shieldAmount) : BuffData
{
    public float cooldown = cooldown;
    public float shieldAmount = shieldAmount;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) => genericTimer -= dt;

    public override void OnDeathSelf(Buff buff)
    {
        if (genericTimer > 0)
            return;
        genericTimer = cooldown;
        UnitHealthy? ally = BuffTools.GetRandomOtherAlly(buff.by);
        if (ally != null)
            BuffTools.GiveLastingShield(ally, shieldAmount);
    }
}
