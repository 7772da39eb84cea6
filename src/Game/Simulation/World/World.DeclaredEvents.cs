/*
 * Declares the world's entry points for combat events and the team check; each one throws
 * NotImplementedException when called.
 */
namespace Simulation;

public partial class World
{
    public void OnDeathAny(Unit unit) => throw new NotImplementedException();

    /// <summary>
    /// An overload of the parameterless OnEnemyStunned, which raises the daily quest counter; the
    /// argument alone decides which of them runs.
    /// </summary>
    public void OnEnemyStunned(Enemy enemy) => throw new NotImplementedException();

    public void OnSpellCast(Skill skill) => throw new NotImplementedException();

    public void OnAnyCharmTriggered(CharmBuff charmBuff) => throw new NotImplementedException();

    public void OnUnitDodged(UnitHealthy dodger, Unit attacker, Damage damage) => throw new NotImplementedException();

    public void OnHeroRevived(Hero hero) => throw new NotImplementedException();

    public void OnUnitShielded(UnitHealthy unitHealthy) => throw new NotImplementedException();

    public void OnUnitHealed(UnitHealthy unitHealthy, double ratioHealed) => throw new NotImplementedException();

    /// <summary>
    /// OnChestKilled calls this before it raises a counter, so an exception from here leaves both
    /// chest counters unchanged.
    /// </summary>
    public bool HasHeroInTeam(string id) => throw new NotImplementedException();

    public void OnBossKilled() => throw new NotImplementedException();
}
