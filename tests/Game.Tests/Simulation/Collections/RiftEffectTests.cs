using DevTools;

namespace Tests;

public class RiftEffectTests
{
    // Each effect, and what it does to a fight.
    private static readonly (Func<RiftEffect> Create, Action<RiftFight> Check)[] rows =
    [
        (() => new RiftEffectAllDamageBuff(), fight => Assert.Equal((50.0, 50.0), (fight.Hero.GetDamage(), fight.Arm().Enemy.GetDamage()))),
        (() => new RiftEffectBasicAttacksToRingTabs(), fight =>
        {
            // One of them throws.
            fight.Hero.weapon = new WeaponWoodRanged { durFly = 0.1f, projectilePath = new ProjectilePathLinear() };
            fight.Hero.weapon.SetTiming(0.5f, 0.25f, 0.5f);
            fight.Hero.weapon.Init(fight.Hero, fight.world);
            double health = fight.rift.enemies.Sum(enemy => enemy.GetHealth());
            fight.Run(3);
            Assert.Equal(health, fight.rift.enemies.Sum(enemy => enemy.GetHealth()));
            var taps = new Taps();
            fight.world.Update(0, taps);
            Assert.InRange(taps.newSimPoses.Count, 6, 12);
        }),
        (() => new RiftEffectBoss(), _ => Assert.Contains("BOSS", GetEnemyNamesOfWave(new RiftEffectBoss(), 10))),
        (() => new RiftEffectCharmsProgress(), fight =>
        {
            fight.rift.AddCharmBuff(new RiftFight.Idler());
            fight.Run(2.5f);
            Assert.Equal(0.2f, fight.rift.charmBuffs[0].progress, 1e-6f);
        }),
        (() => new RiftEffectCritChance(), fight => Assert.Equal(0.5f, fight.Hero.GetCritChance())),
        (() => new RiftEffectDoubledCrits(), fight => Assert.Equal((20.0, 10.0), (fight.Hit(null, isCrit: true), fight.Hit(null)))),
        (() => new RiftEffectDyingDealsDamage(), fight =>
        {
            fight.world.OnDeathAny(fight.Enemy);
            fight.Run(0.3f);
            fight.AssertHits(6, 0.3);
            fight.hits.Clear();
            double enemies = fight.Arm().world.GetEnemyTeamDps();
            fight.world.OnDeathAny(fight.Hero);
            fight.Run(0.3f);
            fight.AssertHits(6, 0.3 * enemies / fight.TeamDps);
        }),
        (() => new RiftEffectDyingHealsAllies(), fight =>
        {
            fight.world.OnDeathAny(fight.Hero);
            fight.AssertHeroes<BuffDataHealthRegen>(3, 0.5f, buff => buff.healthRegenAdd, 1);
            fight.world.OnDeathAny(fight.Enemy);
            fight.AssertEnemies<BuffDataHealthRegen>(3, 0.5f, buff => buff.healthRegenAdd, 1);
        }),
        (() => new RiftEffectEveryoneDodges(), fight => Assert.Equal((0.3f, 0.3f), (fight.Hero.GetDodgeChance(), fight.Enemy.GetDodgeChance()))),
        (() => new RiftEffectFastEnemies(), fight => Assert.Equal(3f, fight.Enemy.GetAttackSpeed())),
        (() => new RiftEffectGoldToDamage(), fight =>
        {
            fight.world.RainGold(1);
            fight.Run(5);
            fight.AssertHits(1, 0.25);
        }),
        (() => new RiftEffectHeroHealthToDamage(), fight => Assert.Equal(10 + 0.1 * fight.Hero.GetHealth(), fight.Hit(fight.Hero), 1e-6)),
        (() => new RiftEffectLongerRespawns(), fight => Assert.Equal(2 * World.RIFT_REVIVE_TIME, fight.Hero.GetReviveDuration())),
        (() => new RiftEffectLongerUltimateCD(), fight => Assert.Equal(200f, fight.GetCooldown())),
        (() => new RiftEffectMeteorShower(), fight =>
        {
            // They fall anywhere, so some miss; a lone enemy is hit like any other.
            fight.rift.enemies.RemoveAll(enemy => enemy.pos.Y != 0f);
            float stunned = 0;
            for (float time = 0; time < 100; time += RiftFight.STEP)
            {
                fight.Run(RiftFight.STEP);
                stunned += fight.Enemy.IsStunned() ? RiftFight.STEP : 0;
            }

            Assert.InRange(fight.hits.Count, 45, 75);
            Assert.InRange(stunned, 12, 24);
            fight.AssertHits(fight.hits.Count, 0.1);
        }),
        (() => new RiftEffectNoAbilityDamage(), fight => Assert.Equal((0.0, 10.0), (fight.Hit(fight.Hero, DamageType.SKILL), fight.Hit(fight.Hero)))),
        (() => new RiftEffectNoGoldDrop(), fight =>
        {
            fight.Enemy.DropLoot();
            Assert.Empty(fight.world.drops);
        }),
        (() => new RiftEffectOnlyAttackCharms(), fight => AssertDraft(fight, CharmType.Attack)),
        (() => new RiftEffectOnlyDefenseCharms(), fight => AssertDraft(fight, CharmType.Defense)),
        (() => new RiftEffectOnlyUtilityCharms(), fight => AssertDraft(fight, CharmType.Utility)),
        (() => new RiftEffectReflectDamage(), fight =>
        {
            fight.Hit(fight.Hero);
            double taken = 10 * (1 + PlayfabManager.extraDamageTakenFromHeroes);
            Assert.Equal(taken / 2, fight.hits.Single(hit => hit.Target == fight.Hero).Amount);

            // Of a blocked hit comes back what it was meant to do. The answer to it is a hit of its own.
            fight.hits.Clear();
            fight.Hero.AddBuff(new BuffDataBlock { id = 1, dur = 1, chance = 1, damageBlockFactor = 0.5 }, 0, false);
            fight.Hero.AddBuff(new BuffDataPunishment { id = 2, dur = 1, numHitReq = 1, damageFactor = 1 }, 0, false);
            fight.world.DamageMain(fight.Enemy, fight.Hero, new Damage(10) { isExact = true });
            Assert.Equal([(fight.Hero, taken / 2), (fight.Enemy, 5)], fight.hits);

            // Whom nobody has hit can't have dodged.
            fight.Enemy.lastDamage = null;
            fight.world.DamageMain(fight.Enemy, fight.Hero, new Damage(0, isDodged: true));
            Assert.Null(fight.Enemy.lastDamage);
        }),
        (() => new RiftEffectRegeneration(), fight => Assert.Equal((0.02, 0.02), (fight.Hero.GetHealthRegen(), fight.Enemy.GetHealthRegen()))),
        // Nobody gets up sooner than that.
        (() => new RiftEffectShorterRespawns(), fight => Assert.Equal(8f, fight.Hero.GetReviveDuration())),
        (() => new RiftEffectShorterUltimateCD(), fight => Assert.Equal(10f, fight.GetCooldown())),
        (() => new RiftEffectStunDropsGold(), fight =>
        {
            fight.rift.enemies.ForEach(enemy => enemy.AddBuff(new BuffDataStun { dur = 1 }, 0, false));
            fight.Run(RiftFight.STEP);
            Assert.InRange(fight.world.drops.Count, 9, 15);
            Assert.InRange(fight.world.drops.Sum(coin => ((DropCurrency)coin).amount) / fight.WaveGold, 0.24, 0.36);
        }),
        (() => new RiftEffectTreasureChests(), _ => Assert.All(GetEnemyNamesOfWave(new RiftEffectTreasureChests(), 1).Split(' '), name => Assert.Equal("CHEST", name))),
        (() => new RiftEffectUpgradeCostReduction(), fight =>
        {
            fight.Run(2.5f);
            Assert.All(fight.world.heroes, hero => Assert.Equal(0.95 * 0.95, hero.costMultiplier, 1e-9));
        }),
    ];

    public static TheoryData<string> Names => [.. rows.Select(row => row.Create().GetType().Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void BendsTheFightAsItSays(string name)
    {
        (Func<RiftEffect> create, Action<RiftFight> check) = rows.Single(row => row.Create().GetType().Name == name);
        check(new RiftFight(create()));
    }

    [Fact]
    public void RandomHeroesComeInsteadOfTheChosenOnes()
    {
        Simulator sim = new AutoPlayer(1).sim;
        ((ChallengeRift)sim.worldRift.activeChallenge).riftEffects = [new RiftEffectRandomHeroes()];
        HeroDataBase[] chosen = [.. sim.allHeroes.Take(2)];
        sim.TrySetupChallenge(GameMode.RIFT, null, chosen);
        Assert.Equal(2, sim.worldRift.heroes.Count);
        Assert.NotEqual(chosen, sim.worldRift.heroes.Select(hero => hero.data.dataBase));
    }

    [Fact]
    public void EveryKindCanBeReadInEveryLanguageAndHasARow()
    {
        Texts.Load();
        List<RiftEffect> kinds = Kinds.CreateAll<RiftEffect>();
        Texts.AssertInEveryLanguage(() => kinds.Select(kind => kind.GetDesc()));
        IEnumerable<string> tested = rows.Select(row => row.Create().GetType().Name).Append(nameof(RiftEffectRandomHeroes));
        Faults.None(kinds.Select(kind => kind.GetType().Name).Except(tested).Select(name => name + " has no row in RiftEffectTests"));
    }

    private static void AssertDraft(RiftFight fight, CharmType type)
    {
        Simulator sim = new AutoPlayer(1).sim;
        sim.UnlockGameMode(GameMode.RIFT);
        ((ChallengeRift)sim.worldRift.activeChallenge).riftEffects = fight.rift.riftEffects;
        Assert.Equal([type, type, type], sim.GetNextCharmEffects(3)!.Select(charm => charm.baseData.charmType));
    }

    private static string GetEnemyNamesOfWave(RiftEffect marker, int wave)
    {
        ChallengeRift rift = RiftFactory.CreateRiftChallengeProcedurallyByLevel(0, new RiftData
        {
            startLevel = RiftFactory.START_LEVEL,
            enemySet = RiftFactory.setAnimals,
            setup = new RiftSetup { duration = 1000, numWaves = 50 },
            numHeroes = 1,
            effects = [marker],
        });
        Battle battle = new Battle(rift, GameMode.RIFT).Begin(false, HeroIds.THOUR).Empower(1e100);
        battle.RunUntil(() => rift.totWave == wave && battle.Enemies.Exists(enemy => enemy.IsAlive()));
        return string.Join(' ', battle.Enemies.Where(enemy => enemy.IsAlive()).Select(enemy => enemy.GetName()));
    }
}
