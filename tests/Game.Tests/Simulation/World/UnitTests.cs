namespace Tests;

public class UnitTests
{
    public static TheoryData<string, double, double, double, double, double> Hits => new()
    {
        // what, shield before, share of the health hit, least health, health after, shield after
        { "plain", 0, 0.4, 0, 0.6, 0 },
        { "shield breaks", 0.3, 0.5, 0, 0.8, 0 },
        { "shield holds", 0.5, 0.3, 0, 1, 0.2 },
        { "missed", 0, 0.4, 0, 1, 0 },
        { "invulnerable", 0, 0.4, 0, 1, 0 },
        { "pure", 0, 0.4, 0, 0.6, 0 },
        { "deadly", 0, 5, 0, 0, 0 },
        { "must not kill", 0, 5, 0.001, 0.001, 0 },
        { "infinite", 0.5, double.PositiveInfinity, 0, 0, 0 },
    };

    [Theory]
    [MemberData(nameof(Hits))]
    public void AHitPassesShieldAndHealth(string what, double shield, double hit, double minHealth, double healthAfter, double shieldAfter)
    {
        var battle = Battle.Standard();
        Hero hero = battle.AddPlainHero();
        hero.shieldRatio = shield;
        if (what is "invulnerable" or "pure")
            hero.AddBuff(new BuffDataInvulnerability(10f), 0, false);
        var damage = new Damage(hit * 100) { isExact = true, isMissed = what == "missed", isPure = what == "pure" };

        hero.TakeDamage(damage, null, minHealth);

        Assert.Equal(healthAfter, hero.healthRatio, 9);
        Assert.Equal(shieldAfter, hero.shieldRatio, 9);
        Assert.Equal(what == "missed" ? 0 : 1, battle.world.pastDamages.Count);
    }

    [Fact]
    public void ANewerBuffTakesThePlaceOfTheLastOneLikeIt()
    {
        Hero hero = Battle.Standard().AddPlainHero();
        hero.ClearAllBuffs();
        hero.AddBuff(new BuffDataDamage { id = 1, dur = 5f }, 1, false);
        hero.AddBuff(new BuffDataDamage { id = 2, dur = 5f }, 2, false);
        hero.AddBuff(new BuffDataDamage { id = 1, dur = 5f, isStackable = true }, 3, false);
        hero.AddBuff(new BuffDataDamage { id = 1, dur = 5f }, 4, false);
        hero.AddBuff(new BuffDataCritChance { id = 1, dur = 5f }, 5, true);

        Assert.Equal([1, 2, 4], hero.buffs.Select(buff => buff.genericCounter));
        hero.UpdateStats(0f);
        Assert.Equal([1, 2, 4, 5], hero.buffs.Select(buff => buff.genericCounter));
    }

    [Fact]
    public void EndedBuffsLeaveBySwapping()
    {
        Hero hero = Battle.Standard().AddPlainHero();
        hero.ClearAllBuffs();
        foreach ((int id, float dur) in new[] { (1, 0f), (2, 9f), (3, 0f) })
            hero.AddBuff(new BuffDataDamage { id = id, dur = dur }, 0, false);

        hero.UpdateBuffs(0.1f);

        Assert.Equal([2], hero.buffs.Select(buff => buff.data.id));
    }

    [Fact]
    public void RunesKeepWhatTheyCountedWhenTheyArePutOnAgain()
    {
        var battle = Battle.Standard();
        var fire = new TotemDataBaseFire();
        TotemFire totem = battle.AddTotem<TotemFire>(fire);
        var worn = new RuneMeltdown(fire);
        totem.RefreshRunes([worn, new RuneMagma(fire)]);
        totem.buffs[0].genericCounter = 3;

        totem.RefreshRunes([worn]);

        Buff buff = Assert.Single(totem.buffs);
        Assert.Equal((worn.buff, 3), (buff.data, buff.genericCounter));
    }
}
