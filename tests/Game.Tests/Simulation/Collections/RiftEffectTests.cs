namespace Tests;

public class RiftEffectTests
{
    // Each effect, and what it does to a fight.
    private static readonly (Func<RiftEffect> Create, Action<RiftFight> Check)[] rows =
    [
        (() => new RiftEffectAllDamageBuff(), fight => Assert.Equal((5.0, 5.0), (fight.Totals.heroDamageFactor, fight.Totals.enemyDamageFactor))),
        (() => new RiftEffectBasicAttacksToRingTabs(), fight =>
        {
            double health = fight.rift.enemies.Sum(enemy => enemy.GetHealth());
            fight.Run(3);
            Assert.Equal(health, fight.rift.enemies.Sum(enemy => enemy.GetHealth()));
            Assert.InRange(fight.world.selfTaps.Count, 6, 12);
        }),
        (() => new RiftEffectBoss(), _ => Assert.Contains("BOSS", GetEnemyNamesOfWave(new RiftEffectBoss(), 10))),
        (() => new RiftEffectCharmsProgress(), fight =>
        {
            fight.rift.AddCharmBuff(new RiftFight.Idler());
            fight.Run(2.5f);
            Assert.Equal(0.2f, fight.rift.charmBuffs[0].progress, 1e-6f);
        }),
        (() => new RiftEffectCritChance(), fight => Assert.Equal(0.5f, fight.Totals.critChanceAdd)),
        (() => new RiftEffectDoubledCrits(), fight => Assert.Equal((20.0, 10.0), (fight.Hit(null, isCrit: true), fight.Hit(null)))),
        (() => new RiftEffectDyingDealsDamage(), fight =>
        {
            fight.world.OnDeathAny(fight.Enemy);
            fight.Run(0.3f);
            fight.AssertHits(6, 0.3);
        }),
        (() => new RiftEffectDyingHealsAllies(), fight =>
        {
            fight.world.OnDeathAny(fight.Hero);
            fight.AssertHeroes<BuffDataHealthRegen>(3, 0.5f, buff => buff.healthRegenAdd, 1);
        }),
        (() => new RiftEffectEveryoneDodges(), fight => Assert.Equal(0.3f, fight.Totals.allUnitsDodgeChanceAdd)),
        (() => new RiftEffectFastEnemies(), fight => Assert.Equal(2f, fight.Totals.enemyAttackSpeedAdd)),
        (() => new RiftEffectGoldToDamage(), fight =>
        {
            fight.world.OnDropCollected(fight.world.CreateDrop(CurrencyType.GOLD, 1));
            fight.Run(0.2f);
            fight.AssertHits(1, 0.25);
        }),
        (() => new RiftEffectHeroHealthToDamage(), fight => Assert.Equal(10 + 0.1 * fight.Hero.GetHealth(), fight.Hit(fight.Hero), 1e-6)),
        (() => new RiftEffectLongerRespawns(), fight => Assert.Equal(2f, fight.Totals.reviveTimeFactor)),
        (() => new RiftEffectLongerUltimateCD(), fight => Assert.Equal(2f, fight.Totals.heroUltiCooldownMaxFactor)),
        (() => new RiftEffectMeteorShower(), fight =>
        {
            // They fall anywhere, so some miss; a lone enemy is hit like any other.
            fight.rift.enemies.RemoveAll(enemy => enemy.pos.Y != 0f);
            fight.Run(100);
            Assert.InRange(fight.hits.Count, 15, 90);
            fight.AssertHits(fight.hits.Count, 0.1);
        }),
        (() => new RiftEffectNoAbilityDamage(), fight => Assert.Equal((0.0, 10.0), (fight.Hit(fight.Hero, DamageType.SKILL), fight.Hit(fight.Hero)))),
        (() => new RiftEffectNoGoldDrop(), fight => Assert.True(fight.Totals.noGoldDrop)),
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
        }),
        (() => new RiftEffectRegeneration(), fight => Assert.Equal((0.02, 0.02), (fight.Totals.heroesRegenAdd, fight.Totals.enemiesRegenAdd))),
        (() => new RiftEffectShorterRespawns(), fight => Assert.Equal(0.1f, fight.Totals.reviveTimeFactor)),
        (() => new RiftEffectShorterUltimateCD(), fight => Assert.Equal(0.1f, fight.Totals.heroUltiCooldownMaxFactor)),
        (() => new RiftEffectStunDropsGold(), fight =>
        {
            fight.world.OnEnemyStunned(fight.Enemy);
            Assert.InRange(fight.world.drops.Count, 3, 5);
            Assert.InRange(fight.world.drops.Sum(coin => ((DropCurrency)coin).amount) / fight.WaveGold, 0.05, 0.15);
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
        var fight = new RiftFight();
        var sim = new Simulator();
        TutorialManager.sim = sim;
        PlayerStats.Initialize();
        sim.InitZero();
        fight.world.currentSim = sim;
        new RiftEffectRandomHeroes().OnRiftSetup(fight.world, fight.rift, null, [], [], []);
        Assert.Equal(2, fight.world.heroes.Count);
        Assert.Equal(2, sim.allHeroes.Count(data => fight.world.GetHero(data.id) != null));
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
        List<CharmEffectData> all = [new CharmEffectBerserk(), new CharmEffectSpellShield(), new CharmEffectGrimRewards()];
        Assert.Equal(type, Assert.Single(fight.rift.riftEffects[0].OnCharmDraft(all)).baseData.charmType);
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
