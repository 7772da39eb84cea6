namespace Simulation;

public class ShopPackToken : ShopPackTimedOffer
{
    public ShopPackToken() : base(OfferId.TOKEN_PACK)
    {
        name = "SHOP_PACK_TOKEN";
        currency = CurrencyType.CREDITS;
        cost = 750;
        tokensMin = 3000;
        tokensMax = 3000;
        totalTime = TOKEN_OFFER_DURATION;
    }

    public override float GetChanceWeight(Simulator sim) => sim.tokens.GetAmount() switch
    {
        < 100 => 20f,
        > 2500 => 1f,
        _ => 5f,
    };

    public override bool CanAppear(Simulator sim) => ShopPackStarter.appeared;
}
