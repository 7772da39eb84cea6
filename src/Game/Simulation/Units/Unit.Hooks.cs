/*
 * Passes events on to a unit's buffs, with one method per event and one loop over the shared buffs
 * list in each. The game logic calls a method at the moment the event happens, and the buffs react
 * within that call, so the caller goes on with whatever they changed. Three events, the unit's own
 * death, a miss and its own spell, may also be reported to the world, and that comes before the
 * buffs. A new event needs the same backward loop here and a matching method on Buff.
 */
namespace Simulation;

// Every event goes to the buffs from the last to the first; what a buff adds meanwhile is not told.
public abstract partial class Unit
{
    public void OnNewEnemies()
    {
        // Walks by index because a handler may add buffs, and a foreach over a List throws when
        // the list grows.
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnNewEnemies();
    }

    public void OnNewWave()
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnNewWave();
    }

    public void OnNewStage()
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnNewStage();
    }

    public void OnDeathAny(UnitHealthy dead)
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnDeathAny(dead);
    }

    /// <summary>
    /// An override has to call this base method, or the unit's buffs no longer hear of the event.
    /// </summary>
    public virtual void OnDeathAlly(UnitHealthy dead)
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnDeathAlly(dead);
    }

    public virtual void OnReviveAlly(UnitHealthy revived)
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnReviveAlly(revived);
    }

    public void OnOpponentDeath(UnitHealthy dead)
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnOpponentDeath(dead);
    }

    public virtual void OnKilled(UnitHealthy killed)
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnKilled(killed);
    }

    public void OnPreDamage(UnitHealthy target, Damage damage)
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnPreDamage(target, damage);
    }

    public virtual void OnPostDamage(UnitHealthy damaged, Damage damage)
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnPostDamage(damaged, damage);
    }

    public void OnPreTakeDamage(Unit damager, Damage damage)
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnPreTakeDamage(damager, damage);
    }

    public void OnTakenDamage(Unit damager, Damage damage)
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnTakenDamage(damager, damage);
    }

    public void OnDodged(Unit attacker, Damage damage)
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnDodged(attacker, damage);
    }

    public void OnBlocked(Unit attacker, Damage damage, double damageBlockFactor)
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnBlocked(attacker, damage, damageBlockFactor);
    }

    public void OnPreProjectile(Projectile projectile)
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnPreProjectile(projectile);
    }

    /// <summary>
    /// TotemFire calls this only when the enemy differs from the last one it shot at; finding no
    /// enemy in between raises nothing.
    /// </summary>
    public void OnAttackTargetChanged(UnitHealthy? oldTarget, UnitHealthy? newTarget)
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnAttackTargetChanged(oldTarget, newTarget);
    }

    public void OnCastSpellAlly(Unit ally, Skill skill)
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnCastSpellAlly(ally, skill);
    }

    public void OnOverheated()
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnOverheated();
    }

    /// <summary>
    /// Comes when the heat has reached zero, with isOverHeated already cleared, not when cooling
    /// begins.
    /// </summary>
    public void OnOverheatFinished()
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnOverheatFinished();
    }

    /// <summary>
    /// CastThunder calls this after the critical roll and before the damage is dealt, with
    /// isSecondary false.
    /// </summary>
    public void OnPreThunderbolt(UnitHealthy target, Damage damage, bool isSecondary)
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnPreThunderbolt(target, damage, isSecondary);
    }

    public void OnAfterThunderbolt(UnitHealthy target, Damage damage, bool isSecondary)
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnAfterThunderbolt(target, damage, isSecondary);
    }

    public void OnPreLightning(UnitHealthy target, Damage damage)
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnPreLightning(target, damage);
    }

    public void OnAfterLightning(UnitHealthy target, Damage damage)
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnAfterLightning(target, damage);
    }

    /// <summary>
    /// Raised by TotemIce when the mana runs out, before it throws the shards still owed in that
    /// update.
    /// </summary>
    public void OnAfterIceShardRain()
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnAfterIceShardRain();
    }

    /// <summary>
    /// May come many times in one gathering: TotemIce raises it on each gathering update that ends
    /// at full mana, so a buff that should react once has to remember that it did.
    /// </summary>
    public void OnIceManaFull()
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnIceManaFull();
    }

    public void OnMeteorShower()
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnMeteorShower();
    }

    public virtual void OnDeathSelf()
    {
        // The world is told first, so its reaction to the death is over before this unit's buffs
        // get theirs. An override that leaves out the base call silences both.
        world.OnDeathAny(this);
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnDeathSelf();
    }

    public void OnMissed(UnitHealthy? target, Damage damage)
    {
        // Tested by id, so other units go straight to the buffs. The target may be null and is
        // passed on as it is.
        if (GetId() == HeroIds.GOBLIN)
            world.OnGoblinMiss();
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnMissed(target, damage);
    }

    public void OnCastSpellSelf(Skill skill)
    {
        if (GetId() == HeroIds.WENDLE)
            world.OnWendleCastSpell();
        // Looks at the skill's definition, not at the caster, and also matches subclasses. It is
        // independent of the id test above, so one cast can lead to both reports.
        if (skill.data.dataBase is SkillDataBaseSelfDestruct)
            world.OnBoomerBoom();
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].OnCastSpellSelf(skill);
    }
}
