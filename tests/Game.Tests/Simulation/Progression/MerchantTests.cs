using DevTools;
using Engine.Host;

namespace Tests;

public static class MerchantTests
{
    private const int WAVE = 100;

    // How many times as much of it the player has as soon as the item is bought.
    private static readonly (GameMode Mode, string Item, double Promised, Func<Sparring, Simulator, double> Measure)[] rows =
    [
        (GameMode.STANDARD, MerchantItemIds.GOLD_PACK, 2, (bout, sim) => 1 + bout.world.drops.Sum(drop => ((DropCurrency)drop).amount) / new MerchantItemGoldBag().GetAmountOfGold(sim)),
        (GameMode.STANDARD, MerchantItemIds.AUTO_TAP, 301, (bout, _) => 1 + bout.world.GetAutoTapTimeLeft()),
        (GameMode.STANDARD, MerchantItemIds.WARP_TIME, 2.5, (bout, _) => -bout.world.timeSinceStartup + bout.Run(1).world.timeSinceStartup),
        (GameMode.STANDARD, MerchantItemIds.SHIELD, 2, (bout, _) => bout.GetHealthAfterBlow()),
        (GameMode.STANDARD, MerchantItemIds.GOLD_BOOST, 3, (bout, _) => bout.Foe.GetTotalLootToDrop()),
        (GameMode.STANDARD, MerchantItemIds.WAVE_CLEAR, 2, (bout, _) => 1 - WAVE + bout.Run(1).Adventure.GetTotWave()),
        (GameMode.CRUSADE, MerchantItemIds.POWER_UP, 2.5, (bout, _) => bout.hero.GetDamage()),
        (GameMode.CRUSADE, MerchantItemIds.REFRESHER_ORB, 21, (bout, _) => bout.GetHurry(() => bout.Run(1))),
        (GameMode.CRUSADE, MerchantItemIds.CLOCK, 1.25, (bout, _) => bout.Challenge.dur - bout.Challenge.GetTimePassed()),
        (GameMode.RIFT, MerchantItemIds.EMERGENCY_CHARM, 2, (bout, _) => 1 + bout.Rift.numCharmSelection),
        (GameMode.RIFT, MerchantItemIds.CHARM_CATALYST, 1.5, (bout, _) => 1 + bout.GetCharge()),
        (GameMode.RIFT, MerchantItemIds.CHARM_VARIETY, 4 / 3.0, (_, sim) => CountCards(sim)),
    ];

    public static TheoryData<string> Items => [.. rows.Select(row => row.Item)];

    [Theory]
    [MemberData(nameof(Items))]
    public static void AnItemDoesWhatItSays(string item)
    {
        (GameMode mode, _, double promised, Func<Sparring, Simulator, double> measure) = rows.Single(row => row.Item == item);
        (Sparring bout, Simulator sim) = Begin(mode);
        double without = measure(bout, sim);
        (bout, sim) = Begin(mode);
        int index = bout.world.merchantItems.FindIndex(other => other.GetId() == item);
        bout.world.merchantItems[index].SetLevel(0);
        sim.tokens.Increment(1000);
        sim.TryBuyMerchantItem(index);
        Assert.Equal(promised, measure(bout.Run(), sim) / without, promised * 0.03);
    }

    /// <summary>Before the first wave of a run, or one of the adventure that a new hero cannot beat.</summary>
    private static (Sparring Bout, Simulator Sim) Begin(GameMode mode)
    {
        Log.IsEnabled = false;
        Simulator sim = new AutoPlayer(1).sim;
        sim.UnlockGameMode(mode);
        sim.SwitchGameMode(mode);
        World world = sim.activeWorld;
        HeroDataBase[] party = [.. new[] { HeroIds.HILT, HeroIds.BELLY, HeroIds.VEXX }.Select(sim.GetHeroDataBase)];
        sim.TrySetupChallenge(mode, mode == GameMode.RIFT ? null : sim.allTotems[0], party);
        if (mode == GameMode.STANDARD)
        {
            world.LoadNewHero(party[0], []);
            world.activeChallenge.LoadTotWave(WAVE);
        }

        // By then the enemies have come near enough to fall.
        return (new Sparring(world).Run(3), sim);
    }

    extension(Sparring bout)
    {
        private ChallengeTime Challenge => (ChallengeTime)bout.world.activeChallenge;
        private ChallengeRift Rift => (ChallengeRift)bout.world.activeChallenge;

        private double GetHealthAfterBlow()
        {
            bout.hero.SetHealthFull();
            bout.Hit(bout.Foe, bout.hero, bout.hero.GetHealthMax() / 2);
            return bout.hero.GetHealthRatio();
        }

        private double GetCharge()
        {
            var charm = new RiftFight.Idler();
            bout.Rift.AddCharmBuff(charm);
            bout.Run(1);
            return charm.GetProgress();
        }
    }

    private static int CountCards(Simulator sim)
    {
        sim.TryToPickNextCharmEffects();
        return ((ChallengeRift)sim.activeWorld.activeChallenge).nextCharmDraftEffects!.Count;
    }
}
