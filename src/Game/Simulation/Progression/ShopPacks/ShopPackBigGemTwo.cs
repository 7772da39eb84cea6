namespace Simulation;

/// <summary>Follows the first gem offer and waits for it to end.</summary>
public class ShopPackBigGemTwo : ShopPackTimedOffer
{
    public static int APPEAR_STAGE = 600;

    public static bool appeared;

    public ShopPackBigGemTwo() : base(OfferId.ONE_TIME_LATEGAME_GEM_OFFER)
    {
        name = "SHOP_PACK_BIG_GEMS";
        isIAP = true;
        iapIndex = 10;
        credits = 6500;
        totalTime = MIDGAME_ONETIME_OFFER_DURATION;
    }

    public override float GetChanceWeight(Simulator sim) => 300f;

    public override bool CanAppear(Simulator sim) =>
        !appeared && ShopPackBigGem.appeared && sim.GetStandardMaxStageReached() >= APPEAR_STAGE;

    public override void OnAppeared()
    {
        appeared = true;
        base.OnAppeared();
    }

    public override bool ShouldOverrideExisting(Simulator sim) => sim.shopPackOffer is not ShopPackBigGem;

    public override string GetName() => string.Format(LM.Get("SHOP_PACK_BIG_GEMS"), APPEAR_STAGE);
}
