namespace Simulation;

/// <summary>An offer that reports its life to the player statistics under an id of its own.</summary>
public abstract class ShopPackTimedOffer : ShopPack
{
    private readonly OfferId offerId;

    protected ShopPackTimedOffer(OfferId offerId)
    {
        this.offerId = offerId;
        isOffer = true;
    }

    public override void OnAppeared() => PlayerStats.OnOfferOffered(offerId);

    public override void OnCheckout() => PlayerStats.OnOfferCheckout(offerId);

    public override void OnAccepted() => PlayerStats.OnOfferAccepted(offerId);
}
