namespace Tests;

/// <summary>Passive skills whose effect depends on the order of what happens in a fight.</summary>
public class PassiveSkillTests
{
    [Fact]
    public void BlindArcherCountsMissesAtTheThrowAndHitsAtTheArrival()
    {
        var ring = new Sparring(HeroIds.LIA);
        ring.LearnPassive("Accuracy 0");
        ring.LearnPassive("BlindNotDeaf 0");
        ring.LearnPassive("FeedPoor 0");
        ring.hero.healthRatio = 0.5;
        var arrived = new Stillness();
        ring.Foe.AddBuff(arrived, 0, false);
        double Shoot()
        {
            ring.Hit(ring.hero, ring.Foe, 100);
            return arrived.hits[^1].amount;
        }

        Assert.Equal(100, Shoot(), 6);
        ring.hero.OnMissed(ring.Foe, new Damage(0) { isMissed = true });
        // A hit that lands while the missed shot still flies gets the bonus of the miss.
        Assert.Equal(130, Shoot(), 6);
        ring.Hit(ring.hero, ring.Foe, 0, isMissed: true);
        Assert.Equal(160, Shoot(), 6);
        Assert.Equal(0.5, ring.hero.healthRatio);
        ring.Hit(ring.hero, ring.Foe, 100);
        ring.Hit(ring.hero, ring.Foe, 100);
        Assert.Equal(0.55, ring.hero.healthRatio, 6);
    }

    [Fact]
    public void RageGrowsWithKillsUpToItsCap()
    {
        var ring = new Sparring(HeroIds.THOUR);
        ring.LearnPassive("AngerManagement 0");
        ring.hero.OnKilled(ring.Foe);
        ring.hero.TryActivateSkill(0);
        ring.Run(0.1f);
        for (int i = 0; i < 20; i++)
            ring.hero.OnKilled(ring.Foe);
        Buff rage = ring.hero.buffs.Single(buff => buff.data is BuffDataAnger);
        Assert.Equal(27, rage.GetTimeRemaining(), 0.2);
    }

    [Fact]
    public void PunishmentReturnsABlockedHitWhole()
    {
        var ring = new Sparring(HeroIds.SAM);
        ring.LearnPassive("Punishment 5");
        var block = (BuffDataBlock)ring.LearnPassive("Block 0");
        var returned = new Stillness();
        ring.Foe.AddBuff(returned, 0, false);
        for (int i = 0; i < 9; i++)
            ring.Hit(ring.Foe, ring.hero, 0.01);
        ring.Hit(ring.Foe, ring.hero, 0);
        Assert.Empty(returned.hits);
        block.chance = 1f;
        Assert.Equal(0.001, ring.Hit(ring.Foe, ring.hero, 0.01).amount, 9);
        Assert.Equal(0.02, Assert.Single(returned.hits).amount, 9);
    }

    [Fact]
    public void DoormatCancelsOneHitAndProtectsForAWhile()
    {
        var ring = new Sparring(HeroIds.TAM);
        ring.LearnPassive("FeignDeath 0");
        double health = ring.hero.GetHealthMax();
        ring.Hit(ring.Foe, ring.hero, health * 0.7);
        Assert.Equal(0.3, ring.hero.healthRatio, 6);
        ring.Hit(ring.Foe, ring.hero, health);
        Assert.Equal(0.3, ring.hero.healthRatio, 6);
        ring.Run(5f);
        ring.Hit(ring.Foe, ring.hero, health);
        Assert.True(ring.hero.IsAlive());
        ring.Run(7f);
        ring.Hit(ring.Foe, ring.hero, health);
        Assert.False(ring.hero.IsAlive());
    }

    [Fact]
    public void AnUpgradeDoesNotDelayTheBandage()
    {
        var ring = new Sparring(HeroIds.TAM);
        ring.world.activeChallenge.enemies.Clear();
        ring.hero.SetLevel(8, 0);
        ring.hero.SetNumUnspentSkillPoints(4);
        for (int i = 0; i < 4; i++)
            ring.hero.TryUpgradeSkill(0, i);
        ring.friend.healthRatio = 0.5;
        ring.Run(40f);
        ring.hero.Upgrade();
        ring.Run(32f);
        Assert.Equal(0.8, ring.friend.healthRatio, 2);
    }

    [Fact]
    public void TwoBandagesOfOneStepBothHeal()
    {
        var ring = new Sparring(HeroIds.TAM);
        ring.world.activeChallenge.enemies.Clear();
        ring.hero.AddBuff(new BuffDataBandage(10f, 0.1) { isPermenant = true }, 0, false);
        ring.friend.AddBuff(new BuffDataBandage(10f, 0.1) { isPermenant = true }, 0, false);
        ring.friend.healthRatio = 0.5;
        ring.Run(15f);
        Assert.Equal(0.7, ring.friend.healthRatio, 2);
    }

    [Fact]
    public void ASharedHitIsSharedOnce()
    {
        var ring = new Sparring(HeroIds.WARLOCK);
        var mirror = (BuffDataMirrorDamageAlly)ring.LearnPassive("StrikeMirror 0");
        mirror.mirrorChance = 1f;
        ring.friend.AddBuff(mirror, 0, false);
        var shared = new Stillness();
        ring.friend.AddBuff(shared, 0, false);
        Assert.Equal(0.9, ring.Hit(ring.Foe, ring.hero, 1).amount, 6);
        Assert.Equal(0.1, Assert.Single(shared.hits).amount, 6);

        // Of a hit that was dodged there is nothing to share.
        ring.Hit(ring.Foe, ring.hero, 0);
        Assert.Single(shared.hits);
    }

    [Fact]
    public void BorrowedHealthIsTakenOnce()
    {
        var ring = new Sparring(HeroIds.WARLOCK);
        ring.Cast("Regret 0").GetTime(() => ring.friend.HasBuffOfType(typeof(BuffDataHealthRegret)));
        // A new wave rebuilds all totals a second time within the step.
        ring.world.UpdateUnitStats(0.01f);
        ring.world.UpdateUnitStats(0f);
        Assert.Equal(0.5, ring.friend.healthRatio, 3);
        ring.Run(9f);
        Assert.Equal(1, ring.friend.healthRatio, 2);
    }

    [Fact]
    public void ShyDragonsComeSoonerWhileTheTotemRests()
    {
        var ring = new Sparring(HeroIds.GOBLIN);
        ring.LearnPassive("TimidFriends 12");
        ring.hero.activeSkills.Add(ring.GetActive("CommonAffinities 0"));
        ring.hero.skillCooldowns.Add(100f);
        ring.world.noRingTabDur = 5f;
        ring.Run(10f);
        Assert.Equal(100f - 12.5f, ring.hero.skillCooldowns[1], 0.1f);
    }

    [Fact]
    public void SkillsForANewWaveMeetItsEnemies()
    {
        static void Check(World world, Action sendWave)
        {
            var slow = new BuffDataAttackSpeed { isStackable = true, dur = 8f };
            var confusing = new BuffDataConfusingPresence { isPermenant = true, chance = 1f, effect = slow };
            world.heroes.ForEach(hero => hero.AddBuff(confusing, 0, false));
            world.heroes[0].AddBuff(new BuffDataLetThemCome { isPermenant = true, damageAddPerEnemy = 0.2, effectDur = 9f }, 0, false);
            Enemy fallen = world.activeChallenge.enemies[0];
            fallen.SetHealthRatio(0);
            fallen.Update(0f);
            world.activeChallenge.enemies.RemoveAll(enemy => enemy != fallen);
            sendWave();
            world.activeChallenge.enemies.Remove(fallen);
            Assert.NotEmpty(world.activeChallenge.enemies);
            Assert.All(world.activeChallenge.enemies, enemy => Assert.Equal(world.heroes.Count, enemy.buffs.Count(buff => buff.data == slow)));
            BuffDataDamage stronger = world.heroes[0].buffs.Select(buff => buff.data).OfType<BuffDataDamage>().Single();
            Assert.Equal(0.2 * world.activeChallenge.enemies.Count, stronger.damageAdd, 6);
        }

        // The adventure announces a wave after its enemies have come, a rift before.
        var battle = Battle.Standard(HeroIds.GOBLIN);
        battle.RunUntil(() => battle.Enemies.Count > 0);
        Check(battle.world, battle.Adventure.AdvanceWave);
        var fight = new RiftFight();
        Check(fight.world, () => fight.Run(RiftFight.STEP));
    }
}
