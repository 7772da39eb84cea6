namespace Simulation;

public partial class World
{
    public Hero? GetHeroToAttack() => throw new NotImplementedException();

    public Enemy? GetClosestEnemy(Vector3 simPos) => throw new NotImplementedException();

    public Hero? GetClosestHero(Vector3 simPos) => throw new NotImplementedException();

    public Enemy? GetRandomAliveEnemy() => throw new NotImplementedException();

    public Enemy? GetRandomAliveEnemyNontransitioning() => throw new NotImplementedException();

    public Enemy? GetRandomEnemy() => throw new NotImplementedException();

    public Hero? GetRandomHero() => throw new NotImplementedException();

    public Hero? GetRandomAliveHero() => throw new NotImplementedException();

    public Hero? GetRandomAliveHeroExcluding(Unit excluded) => throw new NotImplementedException();

    public Hero? GetRandomAliveHeroExcludingList(List<Unit> excluded) => throw new NotImplementedException();

    public Hero? GetAliveHeroWithMinHealthExcluding(Unit excluded) => throw new NotImplementedException();

    public int GetNumAttackableHeroes() => throw new NotImplementedException();

    public bool IsThereAnyAliveHero() => throw new NotImplementedException();

    public int GetNumAliveEnemies() => throw new NotImplementedException();

    public int GetNumHeroesAliveExcluding(Unit excluded) => throw new NotImplementedException();

    public void AddProjectile(Projectile newProjectile) => throw new NotImplementedException();

    public void DamageFuture(Unit? damager, UnitHealthy damaged, Damage damage, float time) => throw new NotImplementedException();

    public void OnProjectileReached(Projectile projectile) => throw new NotImplementedException();

    public Hero? GetProjectileHitHero(Vector3 projectilePos) => throw new NotImplementedException();

    public Enemy? GetProjectileHitEnemy(Vector3 projectilePos) => throw new NotImplementedException();

    public void ApplyProjectileEffectDirect(Projectile projectile, UnitHealthy? damaged, Damage? damage) => throw new NotImplementedException();

    public void AddPastDamage(GlobalPastDamage pastDamage) => throw new NotImplementedException();

    public void AddPastDamage(GlobalPastHeal pastHeal) => throw new NotImplementedException();

    public void OnPreAttack(Hero by, Damage newDamage, Projectile? projectile) => throw new NotImplementedException();

    public void OnWeaponUsed(Hero by) => throw new NotImplementedException();
}
