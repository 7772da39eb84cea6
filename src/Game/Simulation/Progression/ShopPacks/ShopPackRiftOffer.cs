namespace Simulation;

/// <summary>Comes with the player's progress in the rifts, and again after a week, until it is bought.</summary>
public abstract class ShopPackRiftOffer : ShopPackTimedOffer
{
    private readonly int appearRift;

    protected ShopPackRiftOffer(OfferId offerId, int appearRift, int iapIndex, double credits, double scraps) : base(offerId)
    {
        this.appearRift = appearRift;
        this.iapIndex = iapIndex;
        this.credits = credits;
        name = "SHOP_PACK_GATE";
        isIAP = true;
        scrapsMin = scraps;
        scrapsMax = scraps;
        totalTime = RIFT_OFFER_DURATION;
        type = Type.RIFT;
    }

    protected abstract bool HasAppeared { get; }

    protected abstract bool IsPurchased { get; }

    public override float GetChanceWeight(Simulator sim) => HasAppeared ? 1f : 100f;

    public override bool CanAppear(Simulator sim) =>
        TrustedTime.IsReady()
        && !IsPurchased
        && sim.GetLastUnlockedRiftChallengeIndex() >= appearRift
        && (!HasAppeared || (TrustedTime.Get() - sim.lastRiftOfferEndTime).TotalSeconds > RIFT_OFFER_CAN_APPEAR_PERIOD);

    public override bool CanBeDiscarded(Simulator sim) => false;

    public override string GetName() => string.Format(LM.Get("SHOP_PACK_GATE"), appearRift);
}

public class ShopPackRiftOffer01() : ShopPackRiftOffer(OfferId.ONE_TIME_PURCHASE_RIFT_OFFER_01, APPEAR_RIFT, 11, 2500, 10000)
{
    public const int APPEAR_RIFT = 10;

    public static bool appeared;
    public static bool purchased;

    protected override bool HasAppeared => appeared;

    protected override bool IsPurchased => purchased;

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

public class ShopPackRiftOffer02() : ShopPackRiftOffer(OfferId.ONE_TIME_PURCHASE_RIFT_OFFER_02, APPEAR_RIFT, 12, 3000, 6000)
{
    public const int APPEAR_RIFT = 30;

    public static bool appeared;
    public static bool purchased;

    protected override bool HasAppeared => appeared;

    protected override bool IsPurchased => purchased;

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

public class ShopPackRiftOffer03() : ShopPackRiftOffer(OfferId.ONE_TIME_PURCHASE_RIFT_OFFER_03, APPEAR_RIFT, 13, 4000, 4000)
{
    public const int APPEAR_RIFT = 50;

    public static bool appeared;
    public static bool purchased;

    protected override bool HasAppeared => appeared;

    protected override bool IsPurchased => purchased;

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
