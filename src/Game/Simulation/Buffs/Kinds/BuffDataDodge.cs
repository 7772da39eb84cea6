namespace Simulation;

public class BuffDataDodge : BuffData
{
    public float dodgeChanceAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.dodgeChanceAdd += dodgeChanceAdd;

    public override void OnDodged(Buff buff, Unit attacker, Damage damage)
    {
        if (buff.by is UnitHealthy owner && !owner.IsAlly(attacker) && owner.GetId() == HeroIds.HORATIO)
            buff.world.OnHiltDodge();
    }
}
