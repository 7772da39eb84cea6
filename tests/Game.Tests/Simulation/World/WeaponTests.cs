namespace Tests;

public class WeaponTests
{
    private const float Dt = 0.01f;

    /// <summary>Runs a weapon as its hero does and returns its finished attacks.</summary>
    private static int Fight(Weapon weapon, float seconds)
    {
        for (float time = 0; time < seconds; time += Dt)
        {
            if (!weapon.IsActive())
                weapon.TryActivate();
            if (weapon.IsActive())
                weapon.UpdateActive(Dt);
            else
                weapon.UpdatePassive(Dt);
        }
        return weapon.GetNumHits();
    }

    [Theory]
    [InlineData(0.25f, 2)]
    [InlineData(1f, 9)]
    [InlineData(2f, 19)]
    public void AttackSpeedSetsTheCycle(float speed, int attacks)
    {
        var battle = Battle.Standard();
        battle.AddPlainEnemy(healthMax: 1e9);
        Hero hero = battle.AddPlainHero();
        hero.statCache.attackSpeed = speed;

        Assert.Equal(attacks, Fight(hero.weapon, 10.5f));
    }

    [Fact]
    public void AnInterruptedAttackReplaysButStrikesOnce()
    {
        var battle = Battle.Standard();
        Enemy enemy = battle.AddPlainEnemy(healthMax: 1e9);
        Weapon weapon = battle.AddPlainHero().weapon;
        Fight(weapon, 1.4f);
        double afterStrike = enemy.healthRatio;
        Assert.True(afterStrike < 1);

        weapon.OnInterrupted();
        Fight(weapon, 0.45f);

        Assert.True(weapon.IsActive());
        Assert.Equal(afterStrike, enemy.healthRatio);
    }

    [Fact]
    public void AHotWeaponRestsUntilItIsCold()
    {
        var battle = Battle.Standard();
        battle.AddPlainEnemy(healthMax: 1e9);
        var template = new WeaponHeat() { heatMax = 100, heatPerDamage = 25, overCoolingSpeed = 50 };
        var weapon = (WeaponHeat)battle.AddPlainHero(template).weapon;

        Assert.Equal(4, Fight(weapon, 5.5f));
        Assert.True(weapon.IsOverheated());
        Fight(weapon, 1.5f);
        Assert.False(weapon.IsOverheated());
    }

    [Fact]
    public void AMagazineIsLoadedFirstAndAgainWhenEmpty()
    {
        var battle = Battle.Standard();
        battle.AddPlainEnemy(healthMax: 1e9);
        var template = new WeaponLoadedRanged()
        {
            loadMax = 3,
            durReload = 2f,
            durFly = 0.1f,
            projectilePath = new ProjectilePathLinear(),
        };
        var weapon = (WeaponLoadedRanged)battle.AddPlainHero(template).weapon;

        Fight(weapon, 1.1f);
        Assert.True(weapon.IsReloading());
        Fight(weapon, 4.8f);
        Assert.Equal((3, 0), (weapon.GetNumHits(), weapon.load));
        Fight(weapon, 1f);
        Assert.True(weapon.IsReloading());
        Assert.Equal(3, battle.world.projectiles.Count);
    }
}
