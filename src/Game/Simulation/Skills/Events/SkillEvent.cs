namespace Simulation;

/// <summary>A timed step of a cast. Its objects are shared by every cast of the skill at that level.</summary>
public abstract class SkillEvent
{
    /// <summary>Seconds after the cast starts.</summary>
    public float time;

    public abstract void Apply(Unit by);

    /// <summary>None when there is nothing to deal: the projectile then only carries its buffs.</summary>
    protected static Damage? CreateProjectileDamage(
        Unit by, double damageInDps, double damageInTeamDps, DamageType type, bool canCrit)
    {
        double amount = BuffTools.GetDamageAmount(by, damageInDps, damageInTeamDps);
        if (amount <= 0)
            return null;
        var damage = new Damage(amount) { type = type };
        if (canCrit)
            BuffTools.RollCrit(by, damage);
        if (type == DamageType.SKILL)
            BuffTools.ScaleToSkill(by.world, damage);
        return damage;
    }
}
