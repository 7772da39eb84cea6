namespace Tests;

public class TotemTests
{
    private const float Dt = 0.05f;

    private static void Run(Battle battle, float seconds, Func<Taps?> taps, bool autoTap = false)
    {
        for (float time = Dt / 2; time < seconds; time += Dt)
        {
            battle.world.totem!.UpdateTotem(Dt, taps(), autoTap);
            battle.world.UpdateProjectiles(Dt);
            battle.world.UpdateFutureDamages(Dt);
        }
    }

    [Fact]
    public void EarthCallsAShowerOnlyWhenItIsCharged()
    {
        var battle = Battle.Standard();
        TotemEarth totem = battle.AddTotem<TotemEarth>(new TotemDataBaseEarth());
        Run(battle, 4.8f, () => Battle.TapAt(0, 0));
        Assert.Empty(battle.world.projectiles);

        Run(battle, 0.3f, () => Battle.TapAt(0, 0));

        Assert.Single(battle.world.projectiles);
        Assert.Equal(4, totem.numMeteorsWaiting);
    }

    [Fact]
    public void ASmallMeteorHurtsTheEnemyItFallsOn()
    {
        var battle = Battle.Standard();
        Enemy enemy = battle.AddPlainEnemy();
        TotemEarth totem = battle.AddTotem<TotemEarth>(new TotemDataBaseEarth());

        Assert.True(totem.ThrowMeteorite(0.9));
        Run(battle, 1f, () => null);

        Assert.InRange(enemy.healthRatio, 0.88, 0.93);
    }

    [Fact]
    public void FireOverheatsAndFiresAgainOnlyWhenCold()
    {
        var battle = Battle.Standard();
        Enemy enemy = battle.AddPlainEnemy(healthMax: 1e9);
        TotemFire totem = battle.AddTotem<TotemFire>(new TotemDataBaseFire());
        Run(battle, 51 * Dt, () => Battle.TapAt(0.5f, 0));
        Assert.True(totem.isOverHeated);
        Assert.Equal(50f, totem.heat);

        Run(battle, 9.5f, () => null);
        double health = enemy.healthRatio;
        Run(battle, 0.3f, () => Battle.TapAt(0.5f, 0));
        Assert.Equal(health, enemy.healthRatio);
        Run(battle, 0.8f, () => Battle.TapAt(0.5f, 0));
        Assert.True(enemy.healthRatio < health);
    }

    [Fact]
    public void IceRainsOneShardForEveryFourMana()
    {
        var battle = Battle.Standard();
        TotemIce totem = battle.AddTotem<TotemIce>(new TotemDataBaseIce());
        Run(battle, 2f, () => Battle.TapAt(0, 0));
        Assert.Equal(100f, totem.mana);

        int shards = 0;
        Run(battle, 3f, () =>
        {
            shards += battle.world.projectiles.Count(projectile => projectile.timeOnAir <= Dt);
            return null;
        });

        Assert.InRange(shards, 24, 26);
        Assert.Equal(0f, totem.mana);
    }

    [Fact]
    public void LightningChargesAThunderboltByTheFinger()
    {
        var battle = Battle.Standard();
        battle.AddPlainEnemy(healthMax: 1e9);
        TotemLightning totem = battle.AddTotem<TotemLightning>(new TotemDataBaseLightning());
        Run(battle, Dt, () => Battle.TapAt(0.5f, 0, 3));
        Assert.Equal(3, totem.charge);

        totem.AddCharge(37);
        Assert.Equal((40, false), (totem.charge, totem.hasJustFiredThunder));
        totem.AddCharge(1);
        Assert.Equal((0, true), (totem.charge, totem.hasJustFiredThunder));

        // Ten steps of automatic taps strike every 0.08 s.
        Run(battle, 10 * Dt, () => null, true);
        Assert.Equal(6, totem.charge);
    }

    [Fact]
    public void TheCapEndsTheUpgrades()
    {
        var battle = Battle.Standard();
        TotemFire totem = battle.AddTotem<TotemFire>(new TotemDataBaseFire());
        totem.SetLevel(79, 10);
        Assert.True(double.IsFinite(totem.GetUpgradeCost(false)));
        totem.Upgrade();
        Assert.Equal((80, 0), (totem.level, totem.xp));
        battle.world.gold.Increment(double.PositiveInfinity);
        Assert.False(battle.world.CanAffordTotemUpgrade());
    }
}
