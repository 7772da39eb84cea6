namespace Simulation;

/// <summary>Offered once, as soon as the player has come far enough, whatever offer runs.</summary>
public class ShopPackBigGem : ShopPackTimedOffer
{
    public static int APPEAR_STAGE = 300;

    public static bool appeared;

    public ShopPackBigGem() : base(OfferId.ONE_TIME_MIDEGAME_GEM_OFFER)
    {
        name = "SHOP_PACK_BIG_GEMS";
        isIAP = true;
        iapIndex = 9;
        credits = 3000;
        totalTime = MIDGAME_ONETIME_OFFER_DURATION;
    }

    public override float GetChanceWeight(Simulator sim) => 300f;

    public override bool CanAppear(Simulator sim) => !appeared && sim.GetStandardMaxStageReached() >= APPEAR_STAGE;

    public override void OnAppeared()
    {
        appeared = true;
        base.OnAppeared();
    }

    public override bool ShouldOverrideExisting(Simulator sim) => true;

    public override string GetName() => string.Format(LM.Get("SHOP_PACK_BIG_GEMS"), APPEAR_STAGE);
}
