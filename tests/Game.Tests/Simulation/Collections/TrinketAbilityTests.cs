namespace Tests;

public static class TrinketAbilityTests
{
    // What each promises at its top level, and what the player gets.
    private static readonly (TrinketEffect Trinket, double Promised, Func<Sparring, double> Measure)[] rows =
    [
        (new TrinketEffectPoweredSkill(), 1.75, bout => bout.GetStrike(type: DamageType.SKILL)),
        (new TrinketEffectDirtyFighter(), 3, bout => bout.Stun().GetStrike()),
        (new TrinketEffectHarmfulShield(), 2, bout => bout.Shield().GetStrike()),
        (new TrinketEffectProtectedShield(), 0.6, bout => bout.Shield().GetBlow()),
        (new TrinketEffectSkillShield(), 1.6, bout => bout.Shield().hero.statCache.skillCoolFactor),
        (new TrinketEffectAbilityShield(), 0.2, bout => bout.Cast().Run(0.1f).GetBlow()),
        (new TrinketEffectProtection(), 0.75, bout => bout.Run(30.1f).Suffer().hero.GetShieldRatio()),
        (new TrinketEffectOffenceDeffence(), 0.35, bout => bout.Strike(20).friend.GetShieldRatio()),
        (new TrinketEffectShieldOnDeath(), 0.6, bout => bout.Fell(bout.hero).friend.GetShieldRatio()),

        (new TrinketEffectSpree(), 6, bout => bout.Run(2.1f).Fell(bout.Foes[1]).Run(0.1f).GetStrength(bout.hero)),
        (new TrinketEffectUnharmed(), 6, bout => bout.Run(5.2f).GetStrength(bout.hero)),
        (new TrinketEffectParley(), 0.2, bout => bout.Run(5.1f).Strike().GetStrength(bout.Foe)),
        (new TrinketEffectAnticipation(), 2 + 4, bout => bout.Run(50.1f).Cast().hero.GetCritFactor()),
        (new TrinketEffectAcrobacy(), 0.9, bout => bout.Run(45.2f).hero.GetDodgeChance()),
        (new TrinketEffectRage(), 1 + 2, bout => bout.Suffer().GetSpeed(bout.hero)),
        (new TrinketEffectHatred(), 1 + 1.2, bout => bout.Run(30.1f).Strike().GetSpeed(bout.hero)),
        (new TrinketEffectAlacrity(), 10, bout => bout.Run(10.1f).GetHurry(() => bout.Fell(bout.Foes[1]))),
        (new TrinketEffectFury(), 3 * 1.5, bout => bout.Run(60.2f).GetHurry(() => bout.Strike(3))),

        // A strike takes 3 % of a hero's health from an enemy.
        (new TrinketEffectSkillLifeSteal(), 0.13 * 0.03, bout => bout.GetHealing(bout.hero, () => bout.Strike(type: DamageType.SKILL))),
        (new TrinketEffectGuidance(), 0.6 * 0.03, bout => bout.Strike().GetHealing(bout.friend, () => bout.Strike())),
        (new TrinketEffectRestoration(), 0.5, bout => bout.Run(10.1f).GetHealing(bout.friend, () => bout.Cast().Run(9))),
        (new TrinketEffectBandage(), 1, bout => bout.Run(39).Do(() => bout.friend.SetHealthRatio(0.01)).Run(3).friend.GetHealthRatio()),
        (new TrinketEffectCheatDeath(), 1, bout => bout.Run(50.1f).Fell(bout.hero).hero.GetHealthRatio()),
        (new TrinketEffectBackForRevenge(), 1, bout => bout.Run(120.1f).Fell(bout.friend).Fell(bout.hero).Run(0.5f).hero.GetHealthRatio()),

        (new TrinketEffectLightning(), 2.5, bout => bout.Run(5.1f).GetHarm(() => bout.Suffer())),
        (new TrinketEffectLightningShield(), 0.5 * Sparring.STRIKE, bout => bout.Run(70.2f).GetHarm(() => bout.Suffer())),
        (new TrinketEffectBolt(), 15, bout => bout.Run(30.1f).GetHarm(() => bout.Cast().Run(1.2f))),
        (new TrinketEffectMeteor(), 5, bout => bout.Run(7).GetHarm(() => bout.Run(2))),
        (new TrinketEffectAngerStun(), 3, bout => bout.Suffer(15).CountStunned() * 9 + bout.Suffer().CountStunned()),

        (new TrinketEffectPickPocket(), 10 * 2, bout => bout.GetGold(() => bout.Do(() => bout.Run(15.1f).Strike(), 10))),
        (new TrinketEffectDeepPocket(), 25 * 1.25, bout => bout.Run(40.1f).GetGold(() => bout.Strike().Run(30))),
        (new TrinketEffectGoldyStand(), 1, bout => bout.Suffer(10).GetGold(() => bout.Strike())),
    ];

    public static TheoryData<string> Names => [.. rows.Select(row => row.Trinket.GetType().Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public static void DoesWhatItSays(string name)
    {
        (TrinketEffect trinket, double promised, Func<Sparring, double> measure) = rows.Single(row => row.Trinket.GetType().Name == name);
        trinket.level = trinket.GetMaxLevel();
        var bout = new Sparring();
        trinket.Apply(bout.hero);
        Assert.Equal(promised, measure(bout), promised * 0.03);
    }

    [Fact]
    public static void SkillThatHitsLateHealsNoFallenHero()
    {
        var bout = new Sparring();
        new TrinketEffectSkillLifeSteal().Apply(bout.hero);
        Assert.Equal(0, bout.Fell(bout.hero).Strike(type: DamageType.SKILL).hero.GetHealthRatio());
    }

    [Fact]
    public static void KillWithTheBonusOfTheLastOneBringsTheNext()
    {
        var bout = new Sparring();
        new TrinketEffectSpree().Apply(bout.hero);
        bout.Run(6.1f).Fell(bout.Foes[^1]).Run(6.1f).Fell(bout.Foes[^1]).Run(0.1f);
        Assert.Equal(2, bout.GetStrength(bout.hero), 0.01);
        Assert.Equal(1, bout.Strike().Run(0.1f).GetStrength(bout.hero), 0.01);
    }

    extension(Sparring bout)
    {
        private Sparring Shield() => bout.Do(() => bout.hero.GainShield(1, 9));
        private int CountStunned() => bout.Foes.Count(foe => foe.HasBuffStun());
    }
}
