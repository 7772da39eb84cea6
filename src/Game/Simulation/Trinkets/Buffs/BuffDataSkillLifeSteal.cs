namespace Simulation;

public class BuffDataSkillLifeSteal : BuffData
{
    public float healRatio;

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        // A shot may hit after its owner fell.
        if (damage.type != DamageType.SKILL || buff.by is not UnitHealthy owner || !owner.IsAlive())
            return;
        owner.Heal(damage.amount * healRatio / owner.GetHealthMax());
        if (owner.GetId() == HeroIds.LIA)
            buff.world.OnLiaStealHealth();
    }
}
