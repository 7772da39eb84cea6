namespace Simulation;

/// <summary>A timed step of a cast. Its objects are shared by every cast of the skill at that level.</summary>
public abstract class SkillEvent
{
    /// <summary>Seconds after the cast starts.</summary>
    public float time;

    public abstract void Apply(Unit by);

    protected static double GetAmount(Unit by, double damageInDps, double damageInTeamDps)
    {
        double amount = 0;
        if (damageInDps > 0)
            amount = damageInDps * by.GetDps();
        if (damageInTeamDps > 0)
            amount += damageInTeamDps * by.GetDpsTeam();
        return amount;
    }

    protected static Damage CreateDamage(Unit by, double amount, DamageType type, bool canCrit)
    {
        var damage = new Damage(amount, false, false, false, false) { type = type };
        if (canCrit && GameMath.GetProbabilityOutcome(by.GetCritChance(), GameMath.RandType.NoSeed))
        {
            damage.isCrit = true;
            damage.amount *= by.GetCritFactor();
        }
        return damage;
    }

    /// <summary>None when there is nothing to deal: the projectile then only carries its buffs.</summary>
    protected static Damage? CreateProjectileDamage(
        Unit by, double damageInDps, double damageInTeamDps, DamageType type, bool canCrit)
    {
        double amount = GetAmount(by, damageInDps, damageInTeamDps);
        if (amount <= 0)
            return null;
        Damage damage = CreateDamage(by, amount, type, canCrit);
        // The caster's damage already holds the bonus of ordinary attacks: the skill bonus takes its place.
        if (type == DamageType.SKILL)
            damage.amount *= by.world.universalBonus.damageHeroSkillFactor / by.world.universalBonus.damageHeroNonSkillFactor;
        return damage;
    }

    protected static UnitHealthy? GetRandomOtherAliveAlly(Unit by)
    {
        IReadOnlyList<UnitHealthy> allies = by.GetAllies();
        int count = 0;
        for (int i = 0; i < allies.Count; i++)
        {
            if (allies[i] != by && allies[i].IsAlive())
                count++;
        }
        if (count == 0)
            return null;
        int chosen = GameMath.GetRandomInt(0, count, GameMath.RandType.NoSeed);
        for (int i = 0; ; i++)
        {
            if (allies[i] != by && allies[i].IsAlive() && chosen-- == 0)
                return allies[i];
        }
    }
}
