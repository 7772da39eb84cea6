namespace Simulation;

public class FlashOfferBundle
{
    public const double OFFER_RENEW_PERIOD = 43200;
    public const int NUM_OFFERS = 3;

    public DateTime timeCreated;
    public List<FlashOffer> offers;

    public double GetRemainingDur() => throw new NotImplementedException();
    public bool HasExpired() => GetRemainingDur() <= 0;
}
