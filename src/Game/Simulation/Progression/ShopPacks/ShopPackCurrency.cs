namespace Simulation;

public class ShopPackCurrency : ShopPackTimedOffer
{
    public ShopPackCurrency() : base(OfferId.CURRENCY_PACK)
    {
        name = "SHOP_PACK_CURRENCY";
        isIAP = true;
        iapIndex = 7;
        credits = 2000;
        scrapsMin = 2000;
        scrapsMax = 2000;
        tokensMin = 2000;
        tokensMax = 2000;
        totalTime = CURRENCY_OFFER_DURATION;
    }

    public override float GetChanceWeight(Simulator sim)
    {
        if (sim.credits.GetAmount() < 1000)
            return 8f;
        if (sim.scraps.GetAmount() < 1000)
            return 7f;
        return sim.tokens.GetAmount() < 1000 ? 6f : 1f;
    }

    public override bool CanAppear(Simulator sim) => ShopPackStarter.appeared;
}
