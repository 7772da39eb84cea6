namespace Tests;

public class CharmTests
{
    private const int TOP_LEVEL = 14;

    // What each charm counts, how much of it at its top level, and what it then does.
    private static readonly (CharmEffectData Charm, CharmTrigger Trigger, int Threshold, Action<RiftFight> Check)[] rows =
    [
        (new CharmEffectFieryFire(), CharmTrigger.PASS_WAVES, 3, fight =>
        {
            fight.Run(3);
            Assert.Equal(6, fight.hits.Count);
            // Each fireball finds its target as defenceless as the one before left it.
            Assert.All(fight.hits, hit => Assert.InRange(hit.Amount / fight.TeamDps, 5 * 1.3 * 0.849, 5 * 1.3 * 1.151));
            Assert.All(fight.hits, hit => Assert.Equal(1.3, ((Enemy)hit.Target).buffTotalEffect.damageTakenFactor, 1e-6));
        }),
        (new CharmEffectBootlegFireworks(), CharmTrigger.SHIELD_HEROES, 5, fight =>
        {
            // Five are due, but its time is up after three.
            fight.Run(4);
            fight.AssertHits(9, 3);
        }),
        (new CharmEffectPowerOverwhelming(), CharmTrigger.RIFT_SECONDS, 15, fight => fight.AssertHeroes<BuffDataDamage>(3, 14, buff => buff.damageAdd, 1.5)),
        (new CharmEffectProfessionalStrike(), CharmTrigger.ABILITIES_CAST, 5, fight => fight.AssertHeroes<BuffDataCritFactor>(3, 13, buff => buff.critFactorAdd, 3.5)),
        (new CharmEffectBerserk(), CharmTrigger.ENEMY_ATTACKS, 20, fight => fight.AssertHeroes<BuffDataAttackSpeed>(3, 7, buff => buff.attackSpeedAdd + buff.reloadSpeedAdd, 1.5)),
        (new CharmEffectBribedAccuracy(), CharmTrigger.COLLECT_GOLD_PIECES, 60, fight => fight.AssertHeroes<BuffDataCritChance>(3, 8, buff => buff.critChanceAdd, 0.6)),
        (new CharmEffectLooseLessons(), CharmTrigger.HERO_HEALTH_RESTORED, 50, fight =>
        {
            fight.Run(1.2f);
            fight.AssertHits(3, 5);
            fight.AssertEnemies<BuffDataStun>(3, 5, _ => 0, 0);
        }),
        (new CharmEffectThirstingFiends(), CharmTrigger.ACTIVATE_OTHER_CHARMS, 6, fight =>
        {
            Assert.Equal(0.75, fight.Hero.GetHealthRatio(), 0.001);
            fight.Run(6);
            // They bite in the name of the hero that fed them.
            fight.AssertHits(3, 4 * (1 + PlayfabManager.extraDamageTakenFromHeroes));
        }),
        (new CharmEffectBouncingBolt(), CharmTrigger.HERO_ATTACKS, 15, fight =>
        {
            fight.Run(2);
            fight.AssertHits(9, 2.5);
            for (int i = 1; i < fight.hits.Count; i++)
                Assert.NotSame(fight.hits[i - 1].Target, fight.hits[i].Target);
        }),
        (new CharmEffectExplosiveEnergy(), CharmTrigger.SHIELD_HEROES, 5, fight =>
        {
            fight.Run(1.3f);
            Assert.InRange(Assert.Single(fight.hits).Amount / fight.Hero.GetHealthMax(), 0.085, 0.115);
            fight.AssertHeroes<BuffDataAttackSpeed>(1, 7, buff => buff.attackSpeedAdd + buff.reloadSpeedAdd, 3.75);
        }),
        (new CharmEffectCallFromGrave(), CharmTrigger.HERO_DEATHS, 2, fight => fight.AssertHeroes<BuffDataReviveSpeed>(3, 8, buff => buff.reviveSpeedFactorAdd, 8)),
        (new CharmEffectMysticalPoison(), CharmTrigger.COLLECT_GOLD_PIECES, 20, fight =>
        {
            fight.Run(2.5f);
            fight.AssertHits(7, 1.5);
            Assert.Contains(fight.rift.enemies, enemy => enemy.buffs.Any(buff => buff.data is BuffDataAttackSpeed { attackSpeedAdd: -0.3f }));
        }),
        (new CharmEffectBodyBlock(), CharmTrigger.ENEMY_ATTACKS, 20, fight =>
        {
            fight.Run(2);
            Assert.Equal(5 * 0.3, fight.world.heroes.Sum(hero => hero.GetShieldRatio()), 1e-5);
        }),
        (new CharmEffectSweetMoves(), CharmTrigger.PASS_WAVES, 3, fight => fight.AssertHeroes<BuffDataDodge>(3, 8, buff => buff.dodgeChanceAdd, 0.6)),
        (new CharmEffectSpellShield(), CharmTrigger.ABILITIES_CAST, 3, fight => Assert.All(fight.world.heroes, hero => Assert.Equal(0.4, hero.GetShieldRatio(), 1e-6))),
        (new CharmEffectFrostyStorm(), CharmTrigger.RIFT_SECONDS, 9, fight =>
        {
            fight.Run(2.5f);
            fight.AssertHits(3, 3);
            Assert.Contains(fight.rift.enemies, enemy => enemy.buffs.Any(buff => buff.data is BuffDataAttackSpeed { attackSpeedAdd: -0.5f, dur: 4f }));
        }),
        (new CharmEffectAngelicWard(), CharmTrigger.HERO_REVIVES, 2, fight => fight.AssertHeroes<BuffDataInvulnerability>(3, 10, _ => 0, 0)),
        (new CharmEffectStaryStaryDay(), CharmTrigger.HERO_CRIT_HITS, 15, fight =>
        {
            // Five are due, but its time is up after four.
            fight.world.heroes.ForEach(hero => hero.SetHealthRatio(0.01));
            fight.Run(4);
            Assert.Equal(0.03 + 4 * 0.5, fight.world.heroes.Sum(hero => hero.GetHealthRatio()), 0.1);
        }),
        (new CharmEffectAppleADay(), CharmTrigger.HERO_ATTACKS, 80, fight =>
        {
            fight.Run(2.8f);
            fight.AssertHeroes<BuffDataHealthRegen>(5, 8, buff => buff.healthRegenAdd * 8, 0.6);
            fight.AssertHeroes<BuffDataCritChance>(5, 8, buff => buff.critChanceAdd, 0.15);
        }),
        (new CharmEffectQuackatoa(), CharmTrigger.ACTIVATE_OTHER_CHARMS, 7, fight =>
        {
            int numDucks = 0;
            for (int i = 0; i < 110; i++)
            {
                fight.world.Update(RiftFight.STEP, null);
                numDucks += fight.world.visualEffects.Count(effect => effect.type == VisualEffect.Type.DUCK_CHARM && effect.time == 0);
            }

            Assert.Equal(7, numDucks);
            fight.AssertEnemies<BuffDataStun>(3, 4, _ => 0, 0);
        }),
        (new CharmEffectGrimRewards(), CharmTrigger.HERO_DEATHS, 2, fight => Assert.All(fight.world.heroes, hero => Assert.InRange(hero.costMultiplier, 0.7, 0.85))),
        (new CharmEffectEndlessSparks(), CharmTrigger.RIFT_SECONDS, 30, fight => Assert.InRange(fight.rift.charmBuffs[0].progress, 0.25f, 0.7f)),
        (new CharmEffectQuickStudy(), CharmTrigger.KILL_ENEMIES, 30, fight => Assert.Equal(6, fight.world.heroes.Sum(hero => hero.GetNumUnspentSkillPoints()))),
        (new CharmEffectVengefulSparks(), CharmTrigger.ENEMY_ATTACKS, 30, fight =>
        {
            fight.Run(2);
            Assert.Equal(6 * 0.3f, fight.rift.charmBuffs[0].progress, 1e-5f);
        }),
        (new CharmEffectSpecialDelivery(), CharmTrigger.HERO_HEALTH_RESTORED, 45, fight => Assert.Equal(2 * fight.WaveGold, Assert.Single(fight.world.treasureDrops).goldToReward, 1e-6)),
        (new CharmEffectExtremeImpatience(), CharmTrigger.DODGE_ATTACKS, 5, fight => fight.AssertHeroes<BuffDataAccelerateUltiCd>(3, 10, buff => buff.skillCooldownFactor, 4)),
        (new CharmEffectWealthFromAbove(), CharmTrigger.SHIELD_HEROES, 8, fight =>
        {
            Assert.Equal(15, fight.world.drops.Count);
            Assert.All(fight.world.drops, coin => Assert.Equal(0.3 * fight.WaveGold, ((DropCurrency)coin).amount, 1e-6));
        }),
        (new CharmEffectEmergencyFlute(), CharmTrigger.KILL_ENEMIES, 5, fight =>
        {
            fight.Run(1.3f);
            fight.AssertHeroes<BuffDataAccelerateCdSingle>(1, 8, buff => buff.skillCooldownFactor, 6);
        }),
        (new CharmEffectFriendlyFace(), CharmTrigger.STUN_ENEMIES, 15, fight => Assert.Equal(0.9 * fight.WaveGold, Assert.Single(fight.world.currencyDragons).dropAmount, 1e-6)),
        (new CharmEffectLucrativeLightning(), CharmTrigger.HERO_ATTACKS, 40, fight =>
        {
            fight.AssertHits(3, 1.5);
            fight.AssertEnemies<BuffDataDropGold>(3, float.MaxValue, buff => buff.dropGoldFactorAdd, 0.6);
        }),
    ];

    public static TheoryData<string> Names => [.. rows.Select(row => row.Charm.GetType().Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void FiresWhenItIsFullAndDoesWhatItSays(string name)
    {
        (CharmEffectData charm, CharmTrigger trigger, int threshold, Action<RiftFight> check) = rows.Single(row => row.Charm.GetType().Name == name);
        charm.level = TOP_LEVEL;
        var fight = new RiftFight();
        fight.rift.AddCharmBuff(new RiftFight.Idler());
        fight.rift.AddCharmEffect(charm);
        CharmBuff buff = fight.rift.charmBuffs[1];

        int count = 0;
        for (; buff.progress < 1 && buff.state == CharmBuffState.INACTIVE; count++)
            fight.Cause(trigger);
        // Shares that have no exact number may need one more.
        Assert.InRange(count, threshold, threshold + 1);
        fight.hits.Clear();
        fight.world.Update(RiftFight.STEP, null);
        Assert.Equal(CharmBuffState.ACTIVE, buff.state);
        check(fight);
    }

    [Fact]
    public void SavesUpChargeWhileItWaitsButNotWhileItWorks()
    {
        var fight = new RiftFight();
        fight.rift.AddCharmEffect(new CharmEffectQuackatoa { level = 0 });
        CharmBuff buff = fight.rift.charmBuffs[0];
        List<Enemy> enemies = [.. fight.rift.enemies];
        enemies.ForEach(enemy => enemy.SetHealthRatio(0));
        buff.AddProgress(5);
        buff.Update(1);
        Assert.Equal((CharmBuffState.READY, 1.99f), (buff.state, buff.progress));

        enemies.ForEach(enemy => enemy.SetHealthFull());
        buff.Update(0.1f);
        Assert.Equal((CharmBuffState.ACTIVE, 0.99f), (buff.state, MathF.Round(buff.progress, 5)));
        buff.AddProgress(5);
        buff.Update(1);
        Assert.Equal((0.99f, 0.5f), (buff.progress, buff.GetActivationStateRate()));
        buff.Update(1);
        Assert.Equal(CharmBuffState.INACTIVE, buff.state);
    }

    [Fact]
    public void TextsTellTheNumbersOfTheLevelAndWhatTheNextOneChanges()
    {
        Texts.Load();
        var berserk = new CharmEffectBerserk { level = 3 };
        Assert.Equal("28 enemy hits", Texts.Plain(berserk.GetActivationDesc(true)));
        Assert.StartsWith("All heroes attack 100% faster for 4 s (+1 s).", Texts.Plain(berserk.GetDesc(true)));
        berserk.level = 4;
        Assert.Equal("28 (-1) enemy hits", Texts.Plain(berserk.GetActivationDesc(true)));
        Assert.Equal("28 enemy hits", Texts.Plain(berserk.GetActivationDesc(false)));
        List<CharmEffectData> kinds = Kinds.CreateAll<CharmEffectData>();
        Texts.AssertInEveryLanguage(() => kinds.SelectMany(charm => new[] { charm.GetName(), charm.GetDesc(true), charm.GetActivationDesc(true) }));
        Faults.None(kinds.Select(charm => charm.GetType().Name).Except(rows.Select(row => row.Charm.GetType().Name)).Select(name => name + " has no row in CharmTests"));
    }
}
