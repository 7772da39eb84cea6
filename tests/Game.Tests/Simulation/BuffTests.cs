namespace Tests;

public class BuffTests
{
    private sealed class Note(List<int> fired, int number) : BuffEvent
    {
        public override void Apply(Unit by, World world) => fired.Add(number);
    }

    [Fact]
    public void ANewerBuffTakesThePlaceOfOneWithTheSameClassAndId()
    {
        Hero hero = Battle.Standard(HeroIds.HORATIO).Hero;
        hero.ClearAllBuffs();
        hero.AddBuff(new BuffDataDamage { id = 1, dur = 5, damageAdd = 0.5 }, 0, false);
        hero.AddBuff(new BuffDataDodge { id = 1, dur = 5 }, 0, false);
        hero.AddVisualBuff(5, BuffData.VISUAL_BIT_OFFSET_SHIELD);
        hero.AddBuff(new BuffData { dur = 5 }, 0, false);
        hero.Update(1);

        hero.AddBuff(new BuffDataDamage { id = 1, dur = 5, damageAdd = 0.25 }, 7, false);
        Assert.Equal(4, hero.buffs.Count);
        Assert.Equal((0f, 7), (hero.buffs[0].time, hero.buffs[0].genericCounter));

        var stackable = new BuffDataDamage() { isStackable = true, dur = 5, damageAdd = 0.25 };
        hero.AddBuff(stackable, 0, false);
        hero.AddBuff(stackable, 0, false);
        hero.UpdateStats(0);
        Assert.Equal(1.75, hero.buffTotalEffect.damageFactor);
    }

    [Fact]
    public void EventsFireOnceAndInTheOrderOfTheirList()
    {
        Hero hero = Battle.Standard(HeroIds.HORATIO).Hero;
        List<int> fired = [];
        var data = new BuffData()
        {
            dur = 2.5f,
            events = [new Note(fired, 0), new Note(fired, 1) { time = 2 }, new Note(fired, 2) { time = 1 }, new Note(fired, 3) { time = 3 }],
        };
        hero.AddBuff(data, 0, false);
        hero.Update(1);
        Assert.Equal([0], fired);
        hero.Update(1);
        Assert.Equal([0, 1, 2], fired);
        hero.Update(1);
        Assert.Equal([0, 1, 2, 3], fired);
        Assert.DoesNotContain(hero.buffs, buff => buff.data == data);
    }

    [Fact]
    public void AMarkAmplifiesOneHitOfTheRingAndNoneOfAHero()
    {
        var battle = Battle.Standard(HeroIds.HORATIO);
        battle.RunUntil(() => battle.Enemies.Count > 0 && battle.Enemies[0].IsIdle());
        Enemy enemy = battle.Enemies[0];
        enemy.statCache.healthMax = 1e6;
        enemy.AddBuff(new BuffDataMarked(3, 1) { dur = float.PositiveInfinity }, 0, false);

        double Hit(Unit by)
        {
            double before = enemy.healthRatio;
            enemy.TakeDamage(new Damage(1000), by, 0);
            return before - enemy.healthRatio;
        }

        double plain = Hit(battle.world.totem!) / 3;
        Assert.Equal(plain, Hit(battle.world.totem!) / 3, 9);
        enemy.Update(0.01f);
        Assert.Equal(plain, Hit(battle.world.totem!), 9);
    }

    [Fact]
    public void OneSavedCounterThatIsNoNumberCostsOnlyItself()
    {
        Hero hero = Battle.Standard(HeroIds.HORATIO).Hero;
        var buff = new Buff(new BuffDataLuminosity(0.05, 0.75), hero, hero.world, 3);
        buff.LoadSaveDataGeneric(new() { ["BuffGeneric.Limunosity"] = "many" });
        Assert.Equal(3, buff.genericCounter);
        buff.LoadSaveDataGeneric(new() { ["BuffGeneric.Limunosity"] = "12" });
        Assert.Equal(12, buff.genericCounter);
    }

    [Fact]
    public void TrinketsForgetABossWhoHasLeft()
    {
        Battle battle = Battle.Standard(HeroIds.HORATIO).Empower(1e-30);
        battle.Adventure.totWave = 10;
        battle.Enemies.Clear();
        battle.RunUntil(() => battle.Adventure.HasBoss());
        Enemy boss = battle.Adventure.GetBoss();
        battle.Enemies.RemoveAll(enemy => enemy != boss);
        var hatred = new BuffDataHatred(0.6f, 0.2, 5) { isPermenant = true, genericFlag = true };
        var pocket = new BuffDataDeepPocket(1, 1000, 1e9f) { isPermenant = true, genericFlag = true };
        battle.Hero.AddBuff(hatred, 0, false);
        battle.Hero.AddBuff(pocket, 0, false);
        battle.RunUntil(() => hatred.enemyChosen == boss && pocket.enemyChosen == boss);
        battle.RunUntil(() => hatred.enemyChosen != null && hatred.enemyChosen != boss);
        Assert.Null(pocket.enemyChosen);
    }

    [Fact]
    public void WhoIsHurtByAFriendStunsTheEnemies()
    {
        var battle = Battle.Standard(HeroIds.HORATIO, HeroIds.WARLOCK);
        battle.RunUntil(() => battle.Enemies.Count > 0);
        battle.Hero.AddBuff(new BuffDataAngerStun(2, 0) { isPermenant = true }, 0, false);
        battle.world.DamageMain(battle.world.heroes[1], battle.Hero, new Damage(1));
        Assert.True(battle.Enemies[0].HasBuffStun() && !battle.Hero.HasBuffStun());
    }

    /// <summary>Every kind that trinkets hand out, together, through fights, deaths and casts.</summary>
    [Fact]
    public void AllTrinketBuffsWorkThroughALongFight()
    {
        var battle = Battle.Standard(HeroIds.HORATIO, HeroIds.V, HeroIds.SAM);
        battle.Empower(200, 1);
        foreach (Hero hero in battle.world.heroes)
        {
            foreach (BuffData data in CreateTrinketBuffs())
            {
                data.isPermenant = true;
                hero.AddBuff(data, 0, false);
            }
        }

        int deaths = 0;
        for (int i = 0; i < 30; i++)
        {
            battle.Run(20);
            deaths += battle.world.heroes.Count(hero => hero.IsDead());
            battle.world.heroes.ForEach(hero => hero.TryActivateMainSkill());
        }

        Assert.True(deaths > 0 && battle.Adventure.totWave > 22, $"deaths {deaths}, wave {battle.Adventure.totWave}");
        Assert.All(battle.world.heroes, hero => Assert.True(double.IsFinite(hero.statCache.damage) && hero.buffs.Count < 80));
    }

    private static List<BuffData> CreateTrinketBuffs() =>
    [
        new BuffDataAbilityShield(0.8f, 10), new BuffDataAcrobacy(0.3f, 5, 45), new BuffDataAlacrity(2, 20), new BuffDataAngerStun(1, 15),
        new BuffDataAnticipation(2, 10, 30), new BuffDataBackForRevenge(60), new BuffDataBlind(0.05f, 3, 0.5f), new BuffDataBolt(5, 30),
        new BuffDataCheatDeath(0.2, 90), new BuffDataCritCrit(0.25f), new BuffDataCurse(0.05f, 8, 0.2), new BuffDataDeepPocket(0.25, 5, 40),
        new BuffDataDirtyFighter(1.5), new BuffDataFury(0.5f, 5, 60), new BuffDataGoldyStand(10, 0.1f), new BuffDataHarmfulShield(0.25),
        new BuffDataHatred(0.6f, 0.2, 30), new BuffDataHemorrhage(0.5, 15), new BuffDataKillsHeal { healRatio = 0.03 }, new BuffDataLightning(0.5, 5),
        new BuffDataLightningShield(0.2, 10, 100), new BuffDataMeteor(1, 8), new BuffDataOffenceDeffence(20, 0.05f), new BuffDataParley(0.3, 15),
        new BuffDataPickPocket(0.4, 15), new BuffDataPoweredSkill(1.15), new BuffDataProtectedShield(0.1), new BuffDataProtection(0.25, 30),
        new BuffDataRage(1, 8, 50), new BuffDataRestoration(0.3, 90), new BuffDataReviveHalf { chance = 1 }, new BuffDataSkillLifeSteal { healRatio = 0.03f },
        new BuffDataSpree(1, 6), new BuffDataTEExtraLoot { goldFactor = 1.5 }, new BuffDataTEMissChance(0.05f), new BuffDataTEStun(0.05f, 2, 0.5),
        new BuffDataTrinketGuidance(0.1f, 5, 70), new BuffDataUltiCooldownTE(20), new BuffDataUnharmed(1, 10), new ShieldOnDeath(120, 0.1f),
        new BuffDataBandage(20, 0.25), new BuffDataBlock { chance = 0.3f, damageBlockFactor = 0.2 }, new BuffDataDamageConsecutive { damageAdd = 0.1, maxStack = 5 },
        new BuffDataSkillReduceUpgradeCost { reductionMax = 0.5, reductionOnSkill = 0.03 }, new BuffDataSkillShield(0.2f), new BuffDataFountain(1.05f),
    ];
}
