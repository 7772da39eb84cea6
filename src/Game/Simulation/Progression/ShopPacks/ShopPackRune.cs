namespace Simulation;

public class ShopPackRune : ShopPackTimedOffer
{
    public ShopPackRune() : base(OfferId.RUNE_PACK)
    {
        name = "SHOP_PACK_RUNE";
        currency = CurrencyType.CREDITS;
        cost = 1000;
        numRunes = 3;
        runeChance = 1f;
        totalTime = RUNE_OFFER_DURATION;
    }

    public override float GetChanceWeight(Simulator sim) => sim.GetAllBuyableRunes().Count switch
    {
        > 20 => 15f,
        > 15 => 10f,
        < 9 => 1f,
        _ => 5f,
    };

    public override bool CanAppear(Simulator sim) => ShopPackStarter.appeared && sim.CanRunesDrop(numRunes);
}
