/*
 * Turns the rift's events into charge. A handler names the trigger its event stands for, Count
 * compares that with the charm's own, and on a match AddProgress adds pic, up to its cap. No
 * handler fires the charm: Update does that once progress has reached 1. RIFT_SECONDS has no
 * handler, since Update itself charges it from the time passed.
 */
namespace Simulation;

// What the world tells every charm of a running rift. All of it runs inside hits and heals: no allocation here.
public abstract partial class CharmBuff
{
    public void OnHeroRevived(Hero hero) => Count(CharmTrigger.HERO_REVIVES);

    public void OnPreDamage(Unit? damager, UnitHealthy damaged, Damage damage)
    {
        if (damager is Enemy)
            Count(CharmTrigger.ENEMY_ATTACKS);
    }

    public void OnPostDamage(Unit? damager, UnitHealthy damaged, Damage damage)
    {
        if (damage.isCrit && damaged is Enemy)
            Count(CharmTrigger.HERO_CRIT_HITS);
    }

    public void OnDeathAny(Unit unit)
    {
        if (unit is Hero)
            Count(CharmTrigger.HERO_DEATHS);
        else if (unit is Enemy)
            Count(CharmTrigger.KILL_ENEMIES);
    }

    public void OnEnemyStunned(Enemy enemy) => Count(CharmTrigger.STUN_ENEMIES);

    public void OnHeroShielded(Hero hero) => Count(CharmTrigger.SHIELD_HEROES);

    /// <summary>
    /// Charges by the amount healed, not by the number of heals: with a threshold of 0.8, pic is
    /// 1.25, so a heal of 0.2 adds 0.25.
    /// </summary>
    public void OnHeroHealed(Hero hero, double ratioHealed)
    {
        if (trigger == CharmTrigger.HERO_HEALTH_RESTORED)
            AddProgress(pic * (float)ratioHealed);
    }

    public void OnDodgeAny(Unit dodger)
    {
        if (dodger is Hero)
            Count(CharmTrigger.DODGE_ATTACKS);
    }

    public void OnAbilityCast(Skill skill) => Count(CharmTrigger.ABILITIES_CAST);

    public void OnCollectGold() => Count(CharmTrigger.COLLECT_GOLD_PIECES);

    public void OnWavePassed() => Count(CharmTrigger.PASS_WAVES);

    /// <summary>
    /// Compares classes, not objects, so a charm's own firing cannot charge it again.
    /// </summary>
    public void OnAnyCharmTriggered(World world, CharmBuff charmBuff)
    {
        if (charmBuff.GetType() != GetType())
            Count(CharmTrigger.ACTIVATE_OTHER_CHARMS);
    }

    public void OnWeaponUsed(Hero hero) => Count(CharmTrigger.HERO_ATTACKS);

    private void Count(CharmTrigger trigger)
    {
        if (this.trigger == trigger)
            AddProgress(pic);
    }
}
