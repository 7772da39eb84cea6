namespace Tests;

using Kind = ArtifactEffectType;

public static class ArtifactEffectTests
{
    // An amount or a rank, how many times as much it promises, and what the player gets.
    private static readonly (Kind Kind, double Amount, double Promised, Func<Sparring, double> Measure)[] rows =
    [
        (Kind.Damage, 1, 2, bout => bout.GetStrike()),
        (Kind.DamageHero, 1, 2, bout => bout.GetStrike()),
        (Kind.DamageHeroNonSkill, 1, 2, bout => bout.GetStrike()),
        (Kind.DamageHeroSkill, 1, 2, bout => bout.GetHarm(() => new BuffEventDamageAll { damageInDps = 1 }.Apply(bout.hero, bout.world))),
        (Kind.DamageTotem, 1, 2, bout => bout.Ring.GetDamage()),
        (Kind.CritChanceHero, 0.4, 5, bout => bout.hero.GetCritChance()),
        (Kind.CritFactorHero, 6, 4, bout => bout.hero.GetCritFactor()),
        (Kind.CritChanceTotem, 0.4, 5, bout => bout.Ring.GetCritChance()),
        (Kind.CritFactorTotem, 6, 4, bout => bout.Ring.GetCritFactor()),
        (Kind.UltiCooldown, 0.5, 0.5, bout => bout.hero.GetSkillCoolDownMax(0)),
        (Kind.CostHeroUpgrade, 0.9, 0.1, bout => bout.hero.GetUpgradeCost(false)),
        (Kind.CostTotemUpgrade, 0.9, 0.1, bout => bout.Ring.GetUpgradeCost(false)),
        (Kind.HeroLevelReqForSkill, 8, 2, bout => bout.hero.IsSkillUpgradableByGear(0, 0) ? 2 : 1),

        (Kind.HealthHero, 1, 2, bout => bout.hero.GetHealthMax()),
        (Kind.HealthEnemy, 0.9, 0.1, bout => bout.Foe.GetHealthMax()),
        (Kind.DamageEnemy, 0.9, 0.1, bout => bout.Foe.GetDamage()),
        (Kind.HealthBoss, 0.9, 0.1, bout => bout.MeetBoss().GetHealthMax()),
        (Kind.DamageBoss, 0.9, 0.1, bout => bout.MeetBoss().GetDamage()),
        (Kind.ReviveTime, 0.65, 0.35, bout => bout.Fell(bout.hero).hero.GetTillReviveTime()),

        (Kind.Gold, 1, 2, bout => bout.Foe.GetTotalLootToDrop()),
        (Kind.GoldBoss, 5, 6, bout => bout.MeetBoss().GetTotalLootToDrop()),
        (Kind.GoldChest, 10, 11, bout => bout.AddChest().GetTotalLootToDrop()),
        (Kind.GoldMultTenChance, 1, 10, bout => bout.Foe.GetTotalLootToDrop()),
        (Kind.EpicBossDropMythstone, 30, 31, bout => bout.world.GetEpicBossMythstoneDrop(25)),

        (Kind.BossTime, 90, 4, bout => bout.Do(() => bout.MeetBoss()).GetTime(() => !bout.Adventure.IsThereAliveNonleavingBoss())),
        (Kind.FastSpawn, 3, 1 / 4.5, bout => bout.Fell(bout.MeetBoss()).GetTime(() => bout.Adventure.totWave > 11)),
        (Kind.DroneSpawnRate, 2, 0.5, bout => bout.Do(() => bout.world.adDragonWait = 300).GetTime(() => bout.world.adDragonState != World.AdDragonState.NONEXISTANCE)),
        (Kind.ChestChance, 4, 5, bout => bout.Adventure.GetChestChance()),
        (Kind.WaveSkipChance, 1, 2, bout => bout.GetMean(() => bout.Advance(1))),

        (Kind.TotemUltraCrit, 99, 0.85 + 0.15 * 1201, bout => bout.GetMean(() => bout.GetHarm(() => ((TotemLightning)bout.Ring).CastLightning(bout.Foe.pos)))),
        (Kind.StageSkipChance, 129, 1 + 0.9 * 11, bout => bout.GetMean(() => bout.Advance(11))),
        (Kind.RaidTreasureGoblinChance, 159, 5, bout => bout.AddChest(isRaid: true).GetTotalLootToDrop()),
        (Kind.DamageFromQP, 0, 1.5, bout => bout.GetStrike()),
        (Kind.HealthHeroFromQP, 0, 6, bout => bout.hero.GetHealthMax()),
        (Kind.IdleGoldGain, 119, 20, bout => bout.Run(0.1f).Foe.GetTotalLootToDrop()),
        (Kind.AutoUpgrade, 0, 2, bout => bout.Run(0.1f).Ring.xp + bout.hero.xp + 1),
        (Kind.PowerupCritChance, 129, 4, bout => 1 / bout.GetStrike() * bout.Do(bout.world.AddPowerupNonCritDamage).GetStrike()),
        (Kind.PowerupCooldown, 129, 2.5, bout => bout.Do(bout.world.AddPowerupCooldown).GetHurry(() => bout.Run(1))),
        (Kind.PowerupRevive, 129, 2.5, bout => -bout.Do(bout.world.AddPowerupRevive).Fell(bout.hero).hero.GetTillReviveTime() + bout.Run(1).hero.GetTillReviveTime()),
        (Kind.BodilyHarm, 149, (3 + 7.45) / 3, bout => bout.GetStrike()),
        (Kind.ChampionsBounty, 19, 21, bout => bout.Fell(bout.Foe).Foe.GetTotalLootToDrop()),
    ];

    public static TheoryData<Kind> Kinds => [.. rows.Select(row => row.Kind)];

    [Theory]
    [MemberData(nameof(Kinds))]
    public static void DoesWhatItSays(Kind kind)
    {
        (_, double amount, double promised, Func<Sparring, double> measure) = rows.Single(row => row.Kind == kind);
        ArtifactEffect effect = Artifact.GetEffect(kind).GetCopy();
        effect.Restore(amount);
        double without = measure(Begin());
        Assert.Equal(promised, measure(Begin(new Artifact { effects = [effect] })) / without, promised * 0.03);
    }

    /// <summary>With all that artifacts change at a value that shows it.</summary>
    private static Sparring Begin(params Artifact[] artifacts)
    {
        var bout = new Sparring();
        bout.hero.data.critChance = bout.Ring.GetData().critChance = 0.1f;
        bout.hero.activeSkills[0].cooldownMax = 100;
        bout.hero.GetSkillTree().branches[0][0].requiredHeroLevel = 8;
        bout.world.gold.Increment(1e9);
        bout.world.adDragonReqMaxStage = 0;
        new Simulator { artifacts = [.. artifacts] }.UpdateArtifactBonuses(bout.world.universalBonus);
        return bout.Run();
    }

    extension(Sparring bout)
    {
        private Enemy MeetBoss()
        {
            bout.Adventure.LoadTotWave(11);
            return bout.Run().Adventure.GetBoss();
        }

        /// <summary>How many waves further the wave after this one is.</summary>
        private double Advance(int wave)
        {
            bout.Foes.Clear();
            bout.Adventure.totWave = wave;
            bout.Adventure.AdvanceWave();
            return bout.Adventure.totWave - wave;
        }
    }
}
