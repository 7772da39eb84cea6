namespace Simulation;

public class BuffDataSkillLifeSteal : BuffData
{
    public float healRatio;

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (damage.type != DamageType.SKILL || buff.by is not UnitHealthy owner)
            return;
        owner.Heal(damage.amount * healRatio / owner.GetHealthMax());
        if (owner.GetId() == HeroIds.LIA)
            buff.world.OnLiaStealHealth();
    }
}
