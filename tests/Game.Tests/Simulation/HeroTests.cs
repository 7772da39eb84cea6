namespace Tests;

public class HeroTests
{
    /// <summary>Price by experience on the first slot; the sixth upgrade completes the level.</summary>
    [Theory]
    [InlineData(0, 0, 16)]
    [InlineData(0, 4, 104.8576)]
    [InlineData(0, 5, 288.04)]
    [InlineData(90, 0, double.PositiveInfinity)]
    public void AnUpgradeHasItsPrice(int level, int xp, double price)
    {
        Hero hero = Battle.Standard(HeroIds.HORATIO).Hero;
        hero.SetLevel(level, xp);
        Assert.Equal(price, hero.GetUpgradeCost(true), price * 1e-4);
        hero.nextUpgradeFree = true;
        Assert.Equal(0, hero.GetUpgradeCost(true));
        Assert.Equal(price, hero.GetUpgradeCost(false), price * 1e-4);
    }

    [Fact]
    public void SixUpgradesCompleteTheFirstLevelAndHealWhatTheyAdd()
    {
        Hero hero = Battle.Standard(HeroIds.HORATIO).Hero;
        hero.healthRatio = 0.5;
        hero.Upgrade();
        Assert.Equal(1300, hero.GetHealthMax(), 6);
        Assert.Equal(0.5 + 300 * 0.5 / 1300, hero.healthRatio, 9);
        for (int i = 0; i < 5; i++)
            hero.Upgrade();
        Assert.Equal((1, 0, 1), (hero.level, hero.xp, hero.numUnspentSkillPoints));
        Assert.Equal(1000 * Math.Pow(1.3, 11), hero.GetHealthMax(), 3);
    }

    [Fact]
    public void GearOpensSkillsAndEvolvesTheHero()
    {
        var battle = Battle.Standard(HeroIds.HORATIO);
        Hero hero = battle.Hero;
        hero.SetLevel(30, 0);
        // The second node of either branch waits for the first one.
        foreach (GearData data in battle.allGears.Where(data => data.belongsTo == hero.data.dataBase))
            battle.gears.Add(new Gear(data, 2));
        hero.OnGearsChanged();
        SkillTreeNode dodge = hero.GetSkillTree().branches[0][1];
        Assert.Null(hero.GetSkillData(dodge));

        hero.numUnspentSkillPoints = 1;
        hero.TryUpgradeSkill(0, 0);
        Assert.Equal(2, hero.GetSkillData(dodge)!.level);
        Assert.Equal(10, hero.skillCooldowns[1]);
        Assert.Equal(0, hero.numUnspentSkillPoints);

        for (int level = 0; level < 3; level++)
        {
            Assert.True(hero.CanEvolve());
            hero.Evolve();
        }

        Assert.False(hero.CanEvolve());
    }

    [Fact]
    public void GearOpensASkillAsSoonAsTheRunAsksForALowerLevel()
    {
        var battle = Battle.Standard(HeroIds.HORATIO);
        Hero hero = battle.Hero;
        foreach (GearData data in battle.allGears.Where(data => data.belongsTo == hero.data.dataBase))
            battle.gears.Add(new Gear(data, 2));
        SkillTreeNode dodge = hero.GetSkillTree().branches[0][1];
        hero.SetLevel(dodge.requiredHeroLevel - 1, 0);
        hero.numUnspentSkillPoints = 1;
        hero.TryUpgradeSkill(0, 0);
        Assert.Null(hero.GetSkillData(dodge));
        new ChallengeUpgradeReduceSkillLevelReq(1).Apply(battle.world, battle.world.activeChallenge.totalGainedUpgrades);
        Assert.NotNull(hero.GetSkillData(dodge));
    }

    [Fact]
    public void SavedSkillLevelsThatDoNotFitTheTreeAreCutToIt()
    {
        Hero hero = Battle.Standard(HeroIds.HORATIO).Hero;
        hero.SetSkillTreeProgressGained(new SkillTreeProgress { ulti = 99, branches = [[99, 0], null!] });
        Assert.Equal(hero.GetSkillTree().ulti.maxLevel, hero.skillTreeProgressGained.ulti);
        Assert.Equal([hero.GetSkillTree().branches[0][0].maxLevel, 0, -1, -1, -1], hero.skillTreeProgressGained.branches[0]);
        Assert.Equal([-1, -1, -1, -1, -1], hero.skillTreeProgressGained.branches[1]);
    }

    [Fact]
    public void ADeadHeroComesBackWholeAfterItsTime()
    {
        var battle = Battle.Standard(HeroIds.HORATIO, HeroIds.JIM);
        Hero hero = battle.Hero;
        hero.AddBuff(new BuffDataDamage { dur = 100, damageAdd = 1 }, 0, false);
        hero.TakeDamage(new Damage(1e9) { isPure = true }, null, 0);
        hero.TryActivateMainSkill();
        Assert.Equal(0, hero.GetUltiCooldown());
        battle.Run(0.1f);
        Assert.True(hero.IsDead() && hero.buffs.TrueForAll(buff => buff.IsPermenant()));
        Assert.Equal(10, hero.GetTillReviveTime(), 0.2);

        battle.Empower(0);
        battle.RunUntil(() => !hero.IsDead(), 10.2f);
        Assert.Equal(1, hero.healthRatio);
        Assert.True(hero.IsInvulnerable());
    }

    [Fact]
    public void ALaterCastDoesNotShortenTheInvulnerabilityOfTheUltimate()
    {
        var battle = Battle.Standard(HeroIds.THOUR);
        Hero hero = battle.Hero;
        hero.SetLevel(30, 0);
        hero.numUnspentSkillPoints = 1;
        hero.TryUpgradeSkill(0, 0);
        hero.ActivateSkill(0);
        Buff protection = hero.buffs.Single(buff => buff.data is BuffDataDefense { damageTakenFactor: 0 });
        float remaining = protection.GetTimeRemaining();
        Assert.True(remaining > 0);
        hero.ActivateSkill(1);
        Assert.Equal(remaining, protection.GetTimeRemaining());
        Assert.Equal(hero.GetSkillCoolDownMax(0), hero.GetUltiCooldown());
    }

    [Fact]
    public void EveryHeroOfTheRosterFightsAndCasts()
    {
        string[] ids =
        [
            HeroIds.HORATIO, HeroIds.THOUR, HeroIds.VEXX, HeroIds.KIND_LENNY, HeroIds.SAM, HeroIds.BOOMER_BADLAD, HeroIds.V, HeroIds.WENDLE,
            HeroIds.LIA, HeroIds.JIM, HeroIds.TAM, HeroIds.GOBLIN, HeroIds.WARLOCK,
        ];
        foreach (string id in ids)
        {
            var battle = Battle.Standard(id, HeroIds.HORATIO);
            battle.world.autoSkillDistribute = true;
            battle.Hero.SetLevel(40, 0);
            battle.Hero.numUnspentSkillPoints = 60;
            battle.world.totem = null;
            battle.world.heroes[1].TakeDamage(new Damage(1e300) { isPure = true }, null, 0);
            battle.Empower(30);
            battle.Run(20);
            battle.Hero.TryActivateMainSkill();
            Assert.True(battle.Hero.IsUsingSkill(), id);
            battle.Run(100);
            Assert.True(battle.Hero.GetNumHits() > 20 && battle.Adventure.totWave > 5, $"{id}: {battle.Hero.GetNumHits()} hits, wave {battle.Adventure.totWave}");
            Assert.Equal(3, battle.Hero.activeSkills.Count);
            Assert.Equal(3, battle.allGears.Count(gear => gear.belongsTo.id == id));
        }

        Assert.Equal(39, Battle.Standard().allGears.Select(gear => gear.GetId()).Distinct().Count());
    }

    /// <summary>Small steps of a quick revival pass the moment of its sound between two counts.</summary>
    [Theory]
    [InlineData(1f)]
    [InlineData(4f)]
    public void ARevivalIsHeardOnceHoweverFast(float speed)
    {
        var battle = Battle.Standard(HeroIds.HORATIO);
        Hero hero = battle.Hero;
        battle.world.buffTotalEffect.reviveSpeed = speed;
        hero.SetTillReviveTime(5.03f);
        battle.world.sounds.Clear();
        for (int i = 0; i < 200; i++)
            hero.Update(1 / 30f);
        Assert.False(hero.IsDead());
        Assert.Single(battle.world.sounds, sound => sound is SoundEventSound { sound: var clip } && clip == hero.soundRevive);
    }
}
