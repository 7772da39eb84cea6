namespace Simulation;

/// <summary>Of a past season: never drawn, but runs on in saves that hold it.</summary>
public class ShopPackXmas : ShopPackTimedOffer
{
    public static bool purchased;

    public ShopPackXmas() : base(OfferId.XMAS_PACK)
    {
        name = "SHOP_PACK_HOLIDAY";
        isIAP = true;
        iapIndex = 8;
        credits = 4000;
        scrapsMin = 3000;
        scrapsMax = 3000;
        tokensMin = 3000;
        tokensMax = 3000;
        totalTime = CURRENCY_OFFER_DURATION;
    }

    public override float GetChanceWeight(Simulator sim) => 20f;

    public override bool CanAppear(Simulator sim) => ShopPackStarter.appeared && !purchased;

    public override void OnAccepted()
    {
        purchased = true;
        base.OnAccepted();
    }
}
