namespace Simulation;

/// <summary>Comes first and comes back until it is bought; most other offers wait for its first showing.</summary>
public class ShopPackStarter : ShopPackTimedOffer
{
    public static bool appeared;
    public static bool appearedBefore;
    public static bool purchased;

    public ShopPackStarter() : base(OfferId.STARTER_PACK)
    {
        name = "SHOP_PACK_STARTER";
        isIAP = true;
        iapIndex = 6;
        credits = 1300;
        numGears = [0, 0, 2, 3, 1, 0];
        totalTime = STARTER_PACK_OFFER_DURATION;
    }

    public override float GetChanceWeight(Simulator sim) => 1f;

    public override bool CanAppear(Simulator sim) => !purchased;

    public override double GetTotalTime() =>
        appearedBefore ? STARTER_PACK_REPEATED_OFFER_DURATION : STARTER_PACK_OFFER_DURATION;

    public override void OnAppeared()
    {
        appeared = true;
        base.OnAppeared();
    }

    public override void OnAccepted()
    {
        purchased = true;
        base.OnAccepted();
    }
}
