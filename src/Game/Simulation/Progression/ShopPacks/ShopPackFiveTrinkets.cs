namespace Simulation;

public class ShopPackFiveTrinkets : ShopPackTimedOffer
{
    public ShopPackFiveTrinkets() : base(OfferId.FIVE_TRINKETS_PACK)
    {
        name = "SHOP_PACK_FIVE_TRINKET";
        currency = CurrencyType.CREDITS;
        cost = 1000;
        numTrinketPacks = 5;
        totalTime = FIVE_TRINKETS_DURATION;
    }

    public override float GetChanceWeight(Simulator sim) => sim.numTrinketSlots <= 0 ? 0f : 8f;

    public override bool CanAppear(Simulator sim) => ShopPackStarter.appeared;
}
