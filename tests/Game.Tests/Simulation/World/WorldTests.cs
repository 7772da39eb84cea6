namespace Tests;

public class WorldTests
{
    [Fact]
    public void RainsPayInFullWhenEverythingIsCollected()
    {
        World world = Battle.Standard().world;
        world.RainGold(0.99);
        Assert.Empty(world.drops);
        world.RainGold(1000);
        world.RainCredits(7.9);
        Assert.Equal(37, world.drops.Count);

        world.CollectDropsImmidiately();

        Assert.Equal(1000, world.gold.GetAmount(), 6);
        Assert.Equal(7.9, world.GetAndZeroEarnedCredit(), 6);
        Assert.Equal(0, world.GetAndZeroEarnedCredit());
        Assert.Empty(world.drops);
    }

    [Fact]
    public void ADropLiesUntilItIsTappedOrItsTimeIsUp()
    {
        World world = Battle.Standard().world;
        world.RainGold(2);
        Drop tapped = world.drops[0];
        float time = 0;
        while (world.drops.Any(drop => drop.state != Drop.State.GROUND))
        {
            world.UpdateDrops(0.02f, null);
            Assert.True((time += 0.02f) < 3f);
        }

        world.UpdateDrops(0.02f, Battle.TapAt(tapped.pos.X, tapped.pos.Y));
        Assert.Equal(Drop.State.FLY_TO_INV, tapped.state);
        for (int i = 0; i < 21; i++)
            world.UpdateDrops(0.02f, null);
        Assert.Equal(1, world.gold.GetAmount());
        for (int i = 0; i < 90; i++)
            world.UpdateDrops(0.02f, null);
        Assert.Equal(2, world.gold.GetAmount());
    }

    [Theory]
    [InlineData(Projectile.TargetType.SINGLE_ENEMY, 1, 0, 0)]
    [InlineData(Projectile.TargetType.ALL_ENEMIES, 1, 2, 1)]
    [InlineData(Projectile.TargetType.NONE, 1, 1, 0)]
    public void AShotHitsItsTargetAndThoseAround(Projectile.TargetType targetType, int near, int next, int far)
    {
        var battle = Battle.Standard();
        Enemy[] enemies = [battle.AddPlainEnemy(0.5f), battle.AddPlainEnemy(0.6f), battle.AddPlainEnemy(0.9f)];
        var projectile = new Projectile()
        {
            targetType = targetType,
            target = targetType == Projectile.TargetType.NONE ? null : enemies[0],
            targetLocked = true,
            durFly = 0.1f,
            path = new ProjectilePathLinear(),
            damage = new Damage(10) { isExact = true },
            damageArea = targetType == Projectile.TargetType.SINGLE_ENEMY ? null : new Damage(10) { isExact = true },
            damageAreaR = 0.15f,
        };
        projectile.InitPath(new(0, 0, 0), new(0.6f, 0, 0));
        battle.world.AddProjectile(projectile);
        battle.world.UpdateProjectiles(0.2f);

        double[] hits = enemies.Select(enemy => Math.Round((1 - enemy.healthRatio) * 10)).ToArray();
        Assert.Equal([near, next, far], hits);
        Assert.Empty(battle.world.projectiles);
    }

    [Fact]
    public void AWanderingShotArcsBetweenPlacesOfOneHeight()
    {
        var path = new ProjectilePathWiggly();
        path.Init(Vector3.Zero, Vector3.UnitX);
        Assert.InRange(path.GetPos(0.5f).Y, 0.3f, 0.7f);
        Assert.Equal(Vector3.UnitX, path.GetPos(1f));
    }

    [Fact]
    public void TauntDrawsAttacks()
    {
        var battle = Battle.Standard();
        Hero quiet = battle.AddPlainHero();
        Hero loud = battle.AddPlainHero();
        loud.buffTotalEffect.tauntAdd = 2;
        int loudPicks = Enumerable.Range(0, 4000).Count(_ => battle.world.GetHeroToAttack() == loud);
        Assert.InRange(loudPicks, 2850, 3150);

        loud.healthRatio = 0;
        Assert.Same(quiet, battle.world.GetHeroToAttack());
        quiet.healthRatio = 0;
        Assert.Null(battle.world.GetHeroToAttack());
    }

    [Fact]
    public void FreeUpgradesNeverFollowEachOtherNorEndALevel()
    {
        var battle = Battle.Standard();
        Hero hero = battle.AddPlainHero();
        battle.world.universalBonus.freeUpgradeChance = 1;
        List<bool> wereFree = [];
        for (int i = 0; i < 100 && hero.level == 0; i++)
        {
            battle.world.gold.SetAmountForLoading(hero.GetUpgradeCost(true));
            wereFree.Add(hero.nextUpgradeFree);
            battle.world.TryUpgradeHero(hero);
        }

        Assert.Equal(hero.world.GetRequiredXpToLevelHero(0), wereFree.Count);
        Assert.Contains(true, wereFree);
        Assert.False(wereFree[^1]);
        for (int i = 1; i < wereFree.Count; i++)
            Assert.False(wereFree[i - 1] && wereFree[i]);
    }

    [Fact]
    public void ATimeWarpSpeedsUpTheStepInWhichItEnds()
    {
        World world = Battle.Standard().world;
        world.StartTimeWarp(0.1f, 2f);
        world.Update(0.3f, null);
        Assert.Equal(0.6, world.timeSinceStartup, 5);
        world.Update(0.3f, null);
        Assert.Equal(0.9, world.timeSinceStartup, 5);
    }

    [Fact]
    public void ASteadyFightAllocatesOnlyForItsHits()
    {
        var battle = Battle.Standard();
        for (int i = 0; i < 5; i++)
            battle.AddPlainHero(damage: 0, healthMax: 1e9);
        for (int i = 0; i < 5; i++)
            battle.AddPlainEnemy(0.3f + 0.1f * i, healthMax: 1e9);
        battle.AddTotem<TotemIce>(new TotemDataBaseIce());
        battle.world.canProgressStage = false;
        void Step()
        {
            battle.world.Update(1f / 60f, null);
            battle.world.sounds.Clear();
        }

        for (int i = 0; i < 1200; i++)
            Step();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 600; i++)
            Step();
        long perStep = (GC.GetAllocatedBytesForCurrentThread() - before) / 600;
        Assert.InRange(perStep, 0, 256);
    }
}
