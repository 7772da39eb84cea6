using DevTools;
using Engine.Host;

namespace Tests;

/// <summary>Whatever has a price takes it.</summary>
public class PriceTests
{
    private const double RICH = 1e9;

    private static readonly Dictionary<string, (Func<Simulator, Currency> Purse, Func<Simulator, double> Price, Action<Simulator> Buy)> purchases = new()
    {
        ["hero"] = (sim => sim.activeWorld.gold, sim => sim.activeWorld.GetNewHeroCost(), sim => sim.TryBuyNewHero(sim.allHeroes[1])),
        ["hero level"] = (sim => sim.activeWorld.gold, sim => sim.activeWorld.heroes[0].GetUpgradeCost(true), sim => sim.activeWorld.TryUpgradeHero(sim.activeWorld.heroes[0])),
        ["ring level"] = (sim => sim.activeWorld.gold, sim => sim.activeWorld.totem!.GetUpgradeCost(true), sim => sim.activeWorld.TryUpgradeTotem()),
        ["world upgrade"] = (sim => sim.activeWorld.gold, sim => sim.activeWorld.GetNextChallangeUpgradeCost(), sim => sim.TryBuyWorldUpgrade()),
        ["large prestige"] = (sim => sim.credits, _ => Simulator.PRESTIGE_REWARD_MULT_COST, sim => sim.TryPrestige(true)),
        ["artifact"] = (sim => sim.mythstones, sim => sim.GetRegularArtifactCraftCost(), sim => sim.TryCraftNewArtifact(false)),
        ["mythical artifact's level"] = (sim => sim.mythstones, sim => sim.GetMythicalArtifacts()[0].GetUpgradeCost(), sim => sim.TryUpgradeMythicalArtifact(0)),
        ["artifact slot"] = (sim => sim.credits, sim => sim.GetArtifactsUnlockSlotCost(), sim => sim.TryArtifactsUnlockSlot()),
        ["charm level"] = (sim => sim.scraps, sim => sim.GetCharmUpgradeCost(sim.allCharmEffects[101]), sim => sim.TryUpgradeCharm(sim.allCharmEffects[101])),
        ["charm pack"] = (sim => sim.aeons, sim => sim.shopPackCharm.cost, sim => sim.OpenCharmPack()),
        ["trinket level"] = (sim => sim.scraps, sim => sim.allTrinkets[0].GetUpgradeCost(sim.allTrinkets[0].GetTotalLevel()), sim => sim.TryUpgradeTrinket(sim.allTrinkets[0], 0)),
        ["trinket's end"] = (sim => sim.credits, sim => sim.allTrinkets[0].GetDestroyCostCredits(), sim => sim.TryDestroyTrinket(sim.allTrinkets[0], null)),
        ["trinket box"] = (sim => sim.credits, sim => sim.shopPackTrinket.cost, sim => sim.TryOpenTrinketPack(sim.shopPackTrinket, false)),
        ["trinket box for aeons"] = (sim => sim.aeons, sim => sim.shopPackTrinket.specialCost, sim => sim.TryOpenTrinketPack(sim.shopPackTrinket, true)),
        ["runes"] = (sim => sim.credits, _ => new ShopPackRune().cost, sim => sim.TryOpenLootpack(new ShopPackRune())),
        ["flash offer"] = (sim => sim.credits, sim => sim.GetFlashOfferCost(FlashOffer.Type.CHARM), sim => sim.TryBuyFlashOffer(0)),
        ["mine level"] = (sim => sim.aeons, sim => sim.mineToken.GetUpgradeCost(), sim => sim.TryUpgradeMine(sim.mineToken)),
        ["merchant's item"] = (sim => sim.tokens, sim => sim.GetMerchantItem(0).GetPrice(), sim => sim.TryBuyMerchantItem(0)),
        ["another side quest"] = (sim => sim.credits, sim => sim.GetSkipDailyCost(), sim => sim.SkipDailyQuest()),
    };

    public static TheoryData<string> Names => [.. purchases.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void APurchaseTakesItsPrice(string what)
    {
        Log.IsEnabled = false;
        Simulator sim = new AutoPlayer(1).sim;
        foreach (Currency purse in (Currency[])[sim.activeWorld.gold, sim.mythstones, sim.credits, sim.scraps, sim.aeons, sim.tokens])
            purse.Increment(RICH);
        sim.TryBuyNewHero(sim.allHeroes[0]);
        sim.activeWorld.activeChallenge.LoadTotWave(1000);
        sim.maxStagePrestigedAt = int.MaxValue;
        sim.artifacts.Add(Artifact.CreateMythical(sim.artifacts, 0));
        sim.AddCharmCard(101, 100);
        sim.allTrinkets.Add(Trinket.GetRandom());
        sim.allTrinkets[0].req.progress = int.MaxValue;
        sim.numTrinketSlots = 2;
        sim.flashOfferBundle = FlashOfferFactory.CreateRandomBundle(sim);
        sim.mineToken.unlocked = true;
        sim.dailyQuest = sim.GetRandomDailyQuest();

        (Func<Simulator, Currency> getPurse, Func<Simulator, double> getPrice, Action<Simulator> buy) = purchases[what];
        double price = getPrice(sim);
        double before = getPurse(sim).GetAmount();
        buy(sim);
        Assert.True(price > 0);
        Assert.Equal(before - price, getPurse(sim).GetAmount(), 1e-3);
    }
}
