namespace Tests;

public static class CharmTests
{
    private const int TOP_LEVEL = 14;

    // What each charm counts, how much of it at its top level, what it then promises (number, strength and seconds in one), and what
    // the player gets. All that is thrown at random comes to the first hero or enemy.
    private static readonly (CharmEffectData Charm, CharmTrigger Trigger, int Threshold, double Promised, Func<Sparring, double> Measure)[] rows =
    [
        // The fireball itself gains from the burn, which stays.
        (new CharmEffectFieryFire(), CharmTrigger.PASS_WAVES, 3, 6 * 5 * 1.3 * 1.3, bout => bout.Run(60).GetLoss() * bout.Foe.GetDamageTakenFactor()),
        (new CharmEffectBootlegFireworks(), CharmTrigger.SHIELD_HEROES, 5, 3 * 3 * 3, bout => bout.Run(4).GetLoss()),
        (new CharmEffectPowerOverwhelming(), CharmTrigger.RIFT_SECONDS, 15, 3 * 1.5 * 14, bout => bout.Sum(hero => bout.GetStrength(hero) - 1)),
        (new CharmEffectProfessionalStrike(), CharmTrigger.ABILITIES_CAST, 5, 3 * 3.5 * 13, bout => bout.Sum(hero => hero.GetCritFactor() - 2)),
        (new CharmEffectBerserk(), CharmTrigger.ENEMY_ATTACKS, 20, 3 * (1 + 0.5) * 7, bout => bout.Sum(bout.GetHaste)),
        (new CharmEffectBribedAccuracy(), CharmTrigger.COLLECT_GOLD_PIECES, 60, 3 * 0.6 * 8, bout => bout.Sum(hero => hero.GetCritChance())),
        (new CharmEffectLooseLessons(), CharmTrigger.HERO_HEALTH_RESTORED, 50, 3 * 5 * 3 * 5, bout => bout.GetStun() * bout.GetLoss()),
        // They bite in the name of the hero that fed them.
        (new CharmEffectThirstingFiends(), CharmTrigger.ACTIVATE_OTHER_CHARMS, 6, 3 * 4 * Sparring.STRIKE * 0.25, bout => bout.Run(6).GetLoss() * bout.GetPrice()),
        // It comes back to the first enemy with every other jump.
        (new CharmEffectBouncingBolt(), CharmTrigger.HERO_ATTACKS, 15, 5 * 2.5, bout => bout.Run(2).GetLoss(bout.Foe)),
        (new CharmEffectExplosiveEnergy(), CharmTrigger.SHIELD_HEROES, 5, 0.1 * (2.5 + 1.25) * 7, bout => bout.Sum(bout.GetHaste) * bout.GetPrice()),

        (new CharmEffectCallFromGrave(), CharmTrigger.HERO_DEATHS, 2, 60 / (1 + 8.0), bout => bout.Fell(bout.friend).GetTime(bout.friend.IsAlive)),
        // From the first hit on, and for its time after the last.
        (new CharmEffectMysticalPoison(), CharmTrigger.COLLECT_GOLD_PIECES, 20, 7 * 1.5 * 0.3 * (0.7 + 4), bout => bout.GetSlowness() * bout.GetLoss()),
        (new CharmEffectBodyBlock(), CharmTrigger.ENEMY_ATTACKS, 20, 5 * 0.3, bout => bout.GetShields()),
        (new CharmEffectSweetMoves(), CharmTrigger.PASS_WAVES, 3, 3 * 0.6 * 8, bout => bout.Sum(hero => hero.GetDodgeChance())),
        (new CharmEffectSpellShield(), CharmTrigger.ABILITIES_CAST, 3, 3 * 0.4, bout => bout.GetShields()),
        (new CharmEffectFrostyStorm(), CharmTrigger.RIFT_SECONDS, 9, 3 * 3 * 0.5 * (0.6 + 4), bout => bout.GetSlowness() * bout.GetLoss()),
        (new CharmEffectAngelicWard(), CharmTrigger.HERO_REVIVES, 2, 3 * 10, bout => bout.Sum(hero => hero.IsInvulnerable() ? 1 : 0)),
        (new CharmEffectStaryStaryDay(), CharmTrigger.HERO_CRIT_HITS, 15, 4 * 0.5, bout => bout.Sum(hero => hero.GetHealthRegen())),
        (new CharmEffectAppleADay(), CharmTrigger.HERO_ATTACKS, 80, 5 * (0.6 + 0.15 * 8), bout => bout.Sum(hero => hero.GetHealthRegen() + hero.GetCritChance())),
        (new CharmEffectQuackatoa(), CharmTrigger.ACTIVATE_OTHER_CHARMS, 7, 1.5 + 4, bout => bout.GetStun()),

        (new CharmEffectGrimRewards(), CharmTrigger.HERO_DEATHS, 2, (0.15 + 0.3) / 2, bout => bout.world.heroes.Average(GetDiscount)),
        (new CharmEffectEndlessSparks(), CharmTrigger.RIFT_SECONDS, 30, (0.25 + 0.7) / 2, bout => bout.GetCharge()),
        (new CharmEffectQuickStudy(), CharmTrigger.KILL_ENEMIES, 30, 6, bout => bout.world.heroes.Sum(hero => hero.GetNumUnspentSkillPoints())),
        (new CharmEffectVengefulSparks(), CharmTrigger.ENEMY_ATTACKS, 30, 6 * 0.3, bout => bout.Run(2).GetCharge()),
        (new CharmEffectSpecialDelivery(), CharmTrigger.HERO_HEALTH_RESTORED, 45, 2 * 3, bout => bout.GetGold(() => bout.Run(3))),
        // Each of the two left makes it five times as fast.
        (new CharmEffectExtremeImpatience(), CharmTrigger.DODGE_ATTACKS, 5, 5 * 5 * 10 + 5, bout => bout.Fell(bout.friend).GetHurry(() => bout.Run(15))),
        (new CharmEffectWealthFromAbove(), CharmTrigger.SHIELD_HEROES, 8, 15 * 0.3 * 3, bout => bout.GetGold(() => bout.Run())),
        (new CharmEffectEmergencyFlute(), CharmTrigger.KILL_ENEMIES, 5, 6 * 8 + 7, bout => bout.GetHurry(() => bout.Run(15))),
        (new CharmEffectFriendlyFace(), CharmTrigger.STUN_ENEMIES, 15, 0.9 * 3, bout => bout.GetGold(() => bout.Run(12))),
        (new CharmEffectLucrativeLightning(), CharmTrigger.HERO_ATTACKS, 40, 3 * 1.5 * 3 * 1.6, bout => bout.Run(60).GetLoss() * bout.Rift.GetTotalGoldOfWave() / Sparring.LOOT),
    ];

    public static TheoryData<string> Names => [.. rows.Select(row => row.Charm.GetType().Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public static void FiresWhenItIsFullAndDoesWhatItSays(string name)
    {
        (CharmEffectData charm, CharmTrigger trigger, int threshold, double promised, Func<Sparring, double> measure) =
            rows.Single(row => row.Charm.GetType().Name == name);
        charm.level = TOP_LEVEL;
        var fight = new RiftFight();
        var bout = new Sparring(fight.world);
        fight.rift.AddCharmBuff(new RiftFight.Idler());
        fight.rift.AddCharmEffect(charm);
        CharmBuff buff = fight.rift.charmBuffs[1];

        int count = 0;
        for (; buff.progress < 1 && buff.state == CharmBuffState.INACTIVE; count++)
            fight.Cause(trigger);
        // Shares that have no exact number may need one more.
        Assert.InRange(count, threshold, threshold + 1);
        bout.Run();
        Assert.Equal(CharmBuffState.ACTIVE, buff.state);
        // It must not fire again meanwhile.
        buff.pic = 0;
        Assert.InRange(measure(bout), promised * 0.9, promised * 1.1);
    }

    [Fact]
    public static void SavesUpChargeWhileItWaitsButNotWhileItWorks()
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
    public static void TextsTellTheNumbersOfTheLevelAndWhatTheNextOneChanges()
    {
        Texts.Load();
        var berserk = new CharmEffectBerserk { level = 3 };
        Assert.Equal("28 enemy hits", Texts.Plain(berserk.GetActivationDesc(true)));
        Assert.StartsWith("All heroes attack 100% faster for 4 s (+1 s).", Texts.Plain(berserk.GetDesc(true)));
        berserk.level = 4;
        Assert.Equal("28 (-1) enemy hits", Texts.Plain(berserk.GetActivationDesc(true)));
        Assert.Equal("28 enemy hits", Texts.Plain(berserk.GetActivationDesc(false)));
        Assert.StartsWith("3 candle dragons bite for 375% (+75%)", Texts.Plain(new CharmEffectThirstingFiends { level = 0 }.GetDesc(true)));
        Assert.StartsWith("4 star cookies fall", Texts.Plain(new CharmEffectStaryStaryDay { level = TOP_LEVEL }.GetDesc(false)));
        List<CharmEffectData> kinds = Kinds.CreateAll<CharmEffectData>();
        Texts.AssertInEveryLanguage(() => kinds.SelectMany(charm => new[] { charm.GetName(), charm.GetDesc(true), charm.GetActivationDesc(true) }));
        Faults.None(kinds.Select(charm => charm.GetType().Name).Except(rows.Select(row => row.Charm.GetType().Name)).Select(name => name + " has no row in CharmTests"));
    }

    extension(Sparring bout)
    {
        private ChallengeRift Rift => (ChallengeRift)bout.world.activeChallenge;

        /// <summary>What all enemies have lost, in seconds of the party's damage.</summary>
        private double GetLoss() => bout.Foes.Sum(bout.GetLoss);

        private double GetLoss(Enemy foe) => (foe.GetHealthMax() - foe.GetHealth()) / bout.world.GetHeroTeamDps();

        /// <summary>What heroes have lost, as a part of full health.</summary>
        private double GetPrice() => bout.world.heroes.Sum(hero => 1 - hero.GetHealthRatio());

        private double GetHaste(Hero hero) => bout.GetSpeed(hero) + hero.statCache.reloadSpeed - 2;

        private double GetStun() => bout.Sum(foe => foe.HasBuffStun() ? 1 : 0, bout.Foes);

        private double GetSlowness() => bout.Sum(foe => 1 - bout.GetSpeed(foe), bout.Foes);

        /// <summary>Each is used up at once, so that the next one finds room.</summary>
        private double GetShields() => bout.Sum(TakeShield) / Sparring.STEP;

        /// <summary>Of the charm beside the one at work.</summary>
        private double GetCharge() => bout.Rift.charmBuffs[0].progress;

        private double Sum(Func<Hero, double> get) => bout.Sum(get, bout.world.heroes);

        /// <summary>What all of them have, each for a second, until every charm's time is over.</summary>
        private double Sum<T>(Func<T, double> get, List<T> units)
        {
            double total = 0;
            for (float time = 0; time < 20; time += Sparring.STEP)
            {
                bout.Run();
                total += units.Sum(get);
            }

            return total * Sparring.STEP;
        }
    }

    /// <summary>Only the next upgrade is cheaper.</summary>
    private static double GetDiscount(Hero hero)
    {
        (int level, int xp) = (hero.GetLevel(), hero.GetXp());
        double price = hero.GetUpgradeCost(false);
        hero.Upgrade();
        hero.SetLevel(level, xp);
        return 1 - price / hero.GetUpgradeCost(false);
    }

    private static double TakeShield(Hero hero)
    {
        double shield = hero.shieldRatio;
        hero.shieldRatio = 0;
        return shield;
    }
}
