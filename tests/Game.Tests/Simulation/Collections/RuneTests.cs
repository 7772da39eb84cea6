namespace Tests;

public static class RuneTests
{
    private const float TAP_PERIOD = 0.05f;

    private static readonly TotemDataBase lightning = new TotemDataBaseLightning();
    private static readonly TotemDataBase ice = new TotemDataBaseIce();
    private static readonly TotemDataBase fire = new TotemDataBaseFire();
    private static readonly TotemDataBase earth = new TotemDataBaseEarth();

    // What each promises, and what the player gets.
    private static readonly (Rune Rune, double Promised, Func<Sparring, double> Measure)[] rows =
    [
        (new RuneCharge(lightning), 30, bout => bout.CountTaps(() => bout.Lightning.hasJustFiredThunder)),
        (new RuneThunder(lightning), 50, bout => bout.CountTaps(() => bout.Lightning.hasJustFiredThunder)),
        (new RuneShock(lightning), 0.3, bout => bout.GetMean(() => bout.Soothe().Thunder().Foe.HasBuffStun() ? 1 : 0)),
        (new RuneZap(lightning), 1.5, bout => bout.Thunder().Foe.GetTotalLootToDrop() / Sparring.LOOT),
        (new RuneDaze(lightning), 1.2, bout => bout.Thunder().GetStrike(bout.Ring)),
        (new RuneEnergy(lightning), 10, bout => bout.Fell(bout.Foe, by: bout.hero).Lightning.charge),
        (new RuneRash(lightning), 50, bout => bout.Count(10, () => bout.Lightning.hasJustFired ? 1 : 0)),

        (new RuneBlessing(ice), 50, bout => bout.Gather().CountShots(9)),
        (new RuneShatter(ice), 50 * 0.75, bout => bout.Gather().CountShots(9) * bout.GetShard()),
        (new RuneSharpness(ice), 1 + 5 * 0.2, bout => bout.Strike(5, bout.Ring).GetShard()),
        (new RuneIceBlast(ice), 2.5 / 1.5, bout => bout.Gather().GetTime(() => bout.Ice.mana == 0)),
        (new RuneNova(ice), 2.5 / 0.75, bout => bout.Gather().GetTime(() => bout.Ice.mana == 0)),
        (new RuneBleak(ice), 2.5 * 3, bout => bout.Gather().GetTime(() => bout.Ice.mana == 0, Hold())),
        (new RuneStormer(ice), 0.12, bout => bout.Gather().Ice.GetCritChance()),
        (new RuneIceRage(ice), 20, bout => bout.Fell(bout.Foe, by: bout.Ring).Ice.mana),
        (new RuneColdWind(ice), 0.5, bout => bout.Strike(by: bout.Ring, isCrit: true).Run(2.9f).GetSpeed(bout.Foe)),
        (new RuneGlacier(ice), 0.5 * 5, bout => bout.GetStrike(bout.Ring) * bout.Stun().GetStrike(bout.Ring)),
        (new RuneStinger(ice), 50, bout => bout.CountShots(10)),

        (new RuneIgnition(fire), 3, bout => bout.Heat(49.9f).GetStrength(bout.Ring)),
        (new RuneMeltdown(fire), 1 + 10 * 0.15, bout => bout.Strike(10, bout.Ring).GetStrength(bout.Ring)),
        (new RuneMagma(fire), 2 + 2, bout => bout.Fire.GetCritFactor()),
        (new RuneFireResistance(fire), 101, bout => bout.CountTaps(() => bout.Fire.isOverHeated)),
        (new RuneCooler(fire), 10 / 1.75, bout => bout.Overheat().GetTime(() => !bout.Fire.isOverHeated)),
        (new RuneExplosive(fire), 0.3, bout => bout.Overheat().Run(19.9f).Fire.GetCritChance()),
        (new RuneInnerFire(fire), 2, bout => bout.Overheat().Run(4.9f).GetStrength(bout.hero)),
        (new RuneEnchantedFire(fire), 40 * 0.75, bout => bout.Heat(40).Fell(bout.Foe, by: bout.Ring).Fire.heat),
        (new RuneBlaze(fire), 0.25, bout => bout.Strike(by: bout.Ring, isCrit: true).Run(2.9f).GetStrength(bout.Foe)),

        (new RuneMeteorite(earth), 10 / 0.7, bout => bout.CountShots(10)),
        // The first of its five big ones has fallen by then.
        (new RuneRemnants(earth), 4 + 5, bout => bout.CallShower().CountShots(5)),
        (new RuneWishful(earth), 2.5, bout => bout.CountTaps(() => bout.Earth.numMeteorsWaiting > 0) * TAP_PERIOD),
        (new RuneSpiritual(earth), 5, bout => bout.Cast().Earth.timeCharged),
        (new RuneRecycle(earth), 1.5, bout => bout.Fell(bout.Foe, by: bout.Ring).Earth.timeCharged),
        (new RuneStarfall(earth), 0.15, bout => bout.GetHealing(bout.hero, () => bout.CallShower().Run(4))),
        (new RuneEnchant(earth), 2, bout => bout.Strike(by: bout.Ring).GetStrike(bout.Ring)),
        (new RuneSmash(earth), 0.03 * 2, bout => bout.GetStrength(bout.Ring) - 1),
        (new RuneAbundance(earth), 10 * 2.5, bout => bout.Run(120.1f).GetWorldTime(10)),
    ];

    public static TheoryData<string> Names => [.. rows.Select(row => row.Rune.GetType().Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public static void DoesWhatItSays(string name)
    {
        (Rune rune, double promised, Func<Sparring, double> measure) = rows.Single(row => row.Rune.GetType().Name == name);
        var bout = new Sparring(ring: rune.belongsTo);
        bout.Ring.RefreshRunes([rune]);
        Assert.Equal(promised, measure(bout.Run()), promised * 0.03);
    }

    extension(Sparring bout)
    {
        private TotemLightning Lightning => (TotemLightning)bout.Ring;
        private TotemIce Ice => (TotemIce)bout.Ring;
        private TotemFire Fire => (TotemFire)bout.Ring;
        private TotemEarth Earth => (TotemEarth)bout.Ring;

        private Sparring Thunder() => bout.Do(() => bout.Lightning.CastThunder(bout.Foe.pos));
        private Sparring Soothe() => bout.Do(bout.Foe.ClearAllBuffs);
        private Sparring Heat(float heat) => bout.Do(() => bout.Fire.heat = heat);
        private Sparring Overheat() => bout.Heat(49.9f).Do(() => bout.CountTaps(() => bout.Fire.isOverHeated));
        private Sparring CallShower() => bout.Do(() => bout.Earth.timeCharged = 99).Do(() => bout.CountTaps(() => true));

        /// <summary>Holds until the ring is full, then lets go.</summary>
        private Sparring Gather() => bout.Do(() => bout.GetTime(() => bout.Ice.mana == bout.Ice.GetManaMax(), Hold()));

        private double GetShard()
        {
            bout.Ice.ThrowShard();
            return bout.world.projectiles[^1].damageArea!.amount / Sparring.DAMAGE;
        }

        private double GetWorldTime(float seconds)
        {
            double before = bout.world.timeSinceStartup;
            return bout.Run(seconds).world.timeSinceStartup - before;
        }

        private int Count(float seconds, Func<int> getNew) => Enumerable.Range(0, (int)(seconds / Sparring.STEP)).Sum(_ =>
        {
            bout.Run();
            return getNew();
        });

        private int CountShots(float seconds) => bout.Count(seconds, () => bout.world.projectiles.Count(shot => shot.timeOnAir <= Sparring.STEP));

        private int CountTaps(Func<bool> until)
        {
            for (int count = 1; count < 1000; count++)
            {
                bout.world.Update(Sparring.STEP, Battle.TapAt(0.5f, 0));
                if (until())
                    return count;
                bout.Run(TAP_PERIOD - Sparring.STEP);
            }

            return int.MaxValue;
        }
    }

    private static Taps Hold()
    {
        var taps = new Taps();
        taps.AddOldSimPos(new(0.5f, 0, 0));
        return taps;
    }
}
