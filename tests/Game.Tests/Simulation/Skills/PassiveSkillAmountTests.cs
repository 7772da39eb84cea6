namespace Tests;

public static class PassiveSkillAmountTests
{
    // What each promises at its last level, and what the player gets.
    private static readonly (string Hero, string Skill, double Promised, Func<Sparring, double> Measure)[] rows =
    [
        (HeroIds.HORATIO, "Dodge 6", 0.24, bout => bout.hero.GetDodgeChance()),
        (HeroIds.HORATIO, "SonOfForest 14", 0.16, bout => bout.GetStrength(bout.Ring) - 1),
        (HeroIds.HORATIO, "Paranoia 6", 20, bout => bout.Cast("HeHasThePower 0").GetHurry(() => bout.hero.OnDodged(bout.Foe, new Damage(0)), skill: 1)),
        (HeroIds.HORATIO, "LuckyBoy 4", 0.03 + 0.15, bout => bout.hero.GetCritChance()),
        (HeroIds.HORATIO, "SonOfWind 7", 1 + 0.9, bout => bout.GetSpeed(bout.hero)),
        (HeroIds.HORATIO, "Friendship 4", 1 + 0.15, bout => bout.GetStrength(bout.hero)),
        (HeroIds.HORATIO, "SharpEdge 9", 0.42, bout => bout.Strike(isCrit: true).GetDamageOnTop()),

        (HeroIds.THOUR, "Bash 9", 1 + 0.15 * 3, bout => bout.GetMean(() => bout.GetStrike())),
        (HeroIds.THOUR, "Resilience 4", 1 - 0.35, bout => bout.Suffer(80).hero.statCache.upgradeCostFactor),
        (HeroIds.THOUR, "BigGuy 9", 3, bout => bout.Fell(bout.friend).GetEarlierRevive(() => bout.Suffer())),
        (HeroIds.THOUR, "FullStomach 6", 1 + 0.99, bout => bout.GetStrength(bout.hero)),
        (HeroIds.THOUR, "Toughness 7", 1 - 0.8, bout => bout.Hurt(bout.hero).hero.GetDamageTakenFactor()),
        (HeroIds.THOUR, "Regeneration 9", 0.02, bout => bout.hero.GetHealthRegen()),

        (HeroIds.VEXX, "VillageGirl 4", 100 * 1.85, bout => bout.Pan.GetHeatMax()),
        (HeroIds.VEXX, "MadGirl 4", 1 + 5 * 0.9, bout => bout.Strike(9).GetSpeed(bout.hero)),
        (HeroIds.VEXX, "ChillDown 5", 100 * 0.6, bout => bout.GetCooling(() => bout.Fell(bout.Foe))),
        (HeroIds.VEXX, "CollectScraps 7", 1 - 0.2, bout => bout.Fell(bout.Foe).Fell(bout.Foes[1]).hero.statCache.upgradeCostFactor),
        (HeroIds.VEXX, "HardTraining 5", 5 * 0.8, bout => bout.GetHurry(() => bout.Strike(5))),
        (HeroIds.VEXX, "Recycle 4", 1 + 0.72, bout => bout.world.buffTotalEffect.goldFactor),
        (HeroIds.VEXX, "Forge 11", 1 + 1.95, bout => bout.EnterStage().GetStrength(bout.hero)),

        (HeroIds.KIND_LENNY, "Xxl 5", 1 + 1.4, bout => bout.hero.GetHealthMax() / bout.hero.data.healthMax),
        (HeroIds.KIND_LENNY, "RottenApple 11", 0.435, bout => bout.Strike().GetDamageOnTop()),
        (HeroIds.KIND_LENNY, "WellFed 10", 1 + 5.5, bout => bout.GetStrength(bout.hero)),
        (HeroIds.KIND_LENNY, "SharpShooter 5", 2 + 1.75, bout => bout.hero.GetCritFactor()),
        (HeroIds.KIND_LENNY, "FastReloader 2", 3.5 / 1.75, bout => bout.hero.statCache.reloadSpeed),
        (HeroIds.KIND_LENNY, "NicestKiller 10", 1 + 1.2, bout => bout.Fell(bout.Foe).GetStrength(bout.friend)),

        (HeroIds.WENDLE, "Forgetful 8", 0.25, bout => bout.Cast("OutOfControl 0").GetMean(() => bout.GetHurry(bout.hero.OnNewWave, skill: 1)) / Sparring.COOLDOWN),
        (HeroIds.WENDLE, "Craziness 6", 0.03 + 0.24, bout => bout.Cast("OutOfControl 0").hero.GetCritChance()),
        (HeroIds.WENDLE, "DoubleMissile 3", 1 + 0.7, bout => bout.GetMean(() => bout.Throw().world.projectiles.Count)),
        (HeroIds.WENDLE, "SpiritTalk 10", 0.12, bout => bout.GetStrength(bout.Ring) - 1),
        (HeroIds.WENDLE, "Wisdom 5", 1 + 2.1, bout => bout.GetStrike()),
        (HeroIds.WENDLE, "Elderness 8", 1 - 0.5, bout => bout.hero.statCache.upgradeCostFactor),

        (HeroIds.V, "PoisonedDaggers 7", 1 - 0.8, bout => bout.Throw().Run(0.02f).GetStrength(bout.Foe)),
        (HeroIds.V, "HiddenDaggers 4", 1 + 0.5, bout => bout.GetStrength(bout.hero)),
        (HeroIds.V, "CityThief 8", 1 + 0.85, bout => bout.world.buffTotalEffect.goldFactor),
        // All enemies here are slowed.
        (HeroIds.V, "WeakPoint 6", 1 + 4, bout => bout.GetStrike()),
        (HeroIds.V, "TreasureHunter 6", 1 + 1.05, bout => bout.world.buffTotalEffect.goldChestFactor),
        (HeroIds.V, "Evasion 9", 0.64, bout => bout.Hurt(bout.hero).hero.GetDodgeChance()),
        (HeroIds.V, "HearthSeeker 8", 1 + 0.4, bout => bout.Hurt(bout.Foe).GetMean(() => bout.GetStrike())),

        (HeroIds.BOOMER_BADLAD, "Concussion 10", 1.6, bout => bout.Strike(isCrit: true).Foe.buffs.Single(buff => buff.data is BuffDataStun).GetTimeRemaining()),
        (HeroIds.BOOMER_BADLAD, "Stubbernness 6", 0.2, bout => bout.hero.GetReviveDuration() / Sparring.COOLDOWN),
        (HeroIds.BOOMER_BADLAD, "FuelThemUp 5", 53, bout => bout.GetHurry(() => bout.Fell(bout.friend))),
        (HeroIds.BOOMER_BADLAD, "Fragmentation 5", 2 + 1.4, bout => bout.hero.GetCritFactor()),
        (HeroIds.BOOMER_BADLAD, "CrackShot 5", 1 + 2.8, bout => bout.Fell(bout.Foes[2]).Fell(bout.Foes[1]).GetStrike()),
        (HeroIds.BOOMER_BADLAD, "ExplosiveShots 5", 1 + 1.5, bout => bout.hero.GetDamageAreaFactor()),

        (HeroIds.SAM, "Repel 5", 1 + 7, bout => bout.Block().GetStrength(bout.hero)),
        (HeroIds.SAM, "HoldYourGround 7", 1 + 4, bout => bout.hero.GetTaunt()),
        (HeroIds.SAM, "ManOfHill 4", 1 + 1.2, bout => bout.Strike().Foe.buffTotalEffect.dropGoldFactor),
        (HeroIds.SAM, "Transcendence 9", 0.3, bout => bout.GetHealing(bout.friend, () => bout.Strike(5).Run(1.1f))),

        (HeroIds.LIA, "Survivalist 5", 0.2 * 0.79, bout => bout.Hurt(bout.hero).hero.GetMissChance()),
        (HeroIds.LIA, "OneShot 6", 6, bout => bout.GetKillsForASweep()),
        (HeroIds.LIA, "Tracker 6", 0.29, bout => bout.world.buffTotalEffect.chestChanceAdd),

        (HeroIds.JIM, "Lullaby 9", 5, bout => bout.GetHurry(() => bout.Cast("Battlecry 0"))),
        (HeroIds.JIM, "PartyTime 9", 1 + 0.7, bout => bout.Meet(EnemyDataBase.Type.BOSS).Fell(bout.Foe).GetStrength(bout.friend)),
        (HeroIds.JIM, "TogetherWeStand 8", 1 - 0.2, bout => bout.friend.GetDamageTakenFactor()),
        (HeroIds.JIM, "PrettyFace 4", 1 - 0.4, bout => bout.hero.GetTaunt()),
        (HeroIds.JIM, "DividedWeFall 5", 0.9, bout => bout.Fell(bout.friend).hero.GetShieldRatio()),

        (HeroIds.TAM, "Frenzy 4", 1 + 1.5, bout => bout.Cast("CrowAttack 0").GetSpeed(bout.hero)),
        (HeroIds.TAM, "Instincts 4", 20, bout => bout.GetHurry(() => bout.Cast("CrowAttack 0"))),
        (HeroIds.TAM, "CallOfWild 9", 1, bout => bout.Cast("CrowAttack 0").GetHurry(() => bout.Strike(), skill: 1)),

        (HeroIds.WARLOCK, "SoulSacrifice 9", 14, bout => bout.Fell(bout.friend).GetEarlierRevive(() => bout.Fell(bout.hero))),
        (HeroIds.WARLOCK, "TasteOfRevege 5", 1 + 1.8, bout => bout.Fell(bout.friend).GetStrength(bout.hero)),
        (HeroIds.WARLOCK, "FeelsBetter 5", 0.21, bout => bout.Wake(bout.friend).hero.GetShieldRatio()),

        (HeroIds.GOBLIN, "FormerFriends 6", 1 - 0.22, bout => bout.Meet(EnemyDataBase.Type.BOSS).GetStrength(bout.Foe)),
        (HeroIds.GOBLIN, "TradeSecret 4", 1 + 2, bout => bout.Meet(EnemyDataBase.Type.CHEST).Strike().GetStrike()),
        (HeroIds.GOBLIN, "KeenNose 5", 0.6, bout => bout.world.buffTotalEffect.chestChanceAdd),
    ];

    public static TheoryData<string> Skills => [.. rows.Select(row => row.Skill)];

    [Theory]
    [MemberData(nameof(Skills))]
    public static void DoesWhatItSays(string skill)
    {
        (string hero, _, double promised, Func<Sparring, double> measure) = rows.Single(row => row.Skill == skill);
        var bout = new Sparring(hero);
        bout.LearnPassive(skill);
        Assert.Equal(promised, measure(bout.Run()), promised * 0.02);
    }

    extension(Sparring bout)
    {
        private WeaponHeat Pan => (WeaponHeat)bout.hero.weapon;

        private Sparring EnterStage() => bout.Do(bout.world.activeChallenge.OnNewStage);
        private Sparring Hurt(UnitHealthy unit) => bout.Do(() => unit.SetHealthRatio(0.4));
        private Sparring Wake(Hero fallen) => bout.Fell(fallen).Do(fallen.Revive);
        private Sparring Block() => bout.Do(() => bout.hero.OnBlocked(bout.Foe, new Damage(Sparring.DAMAGE), 1));

        private Sparring Throw()
        {
            bout.world.projectiles.Clear();
            bout.hero.AddProjectile(new Projectile(bout.hero, Projectile.Type.SHEELA, Projectile.TargetType.SINGLE_ENEMY, bout.Foe, 0.01f, new ProjectilePathLinear()));
            return bout;
        }

        private Sparring Meet(EnemyDataBase.Type type)
        {
            bout.Foe.data.dataBase.type = type;
            bout.Adventure.timeLeftBoss = 9;
            return bout.Do(bout.world.activeChallenge.OnNewEnemies);
        }

        /// <summary>What an enemy takes of a hit besides its usual share.</summary>
        private double GetDamageOnTop() => (bout.GetStrike() - 1) * Sparring.STRIKE;

        private double GetCooling(Action cause)
        {
            bout.Pan.heat = 100;
            cause();
            return 100 - bout.Pan.heat;
        }

        private double GetEarlierRevive(Action cause)
        {
            float before = bout.friend.GetTillReviveTime();
            cause();
            return before - bout.friend.GetTillReviveTime();
        }

        /// <summary>A missed shot in between costs nothing.</summary>
        private double GetKillsForASweep()
        {
            int kills = 0;
            while (kills < 100 && bout.Strike(isMissed: true).Strike().Foe.IsAlive())
            {
                bout.hero.OnKilled(bout.Foes[1]);
                kills++;
            }

            return kills;
        }
    }
}
