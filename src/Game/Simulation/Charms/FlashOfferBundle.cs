namespace Simulation;

/// <summary>The charms that the rift shop sells for half a day.</summary>
public class FlashOfferBundle
{
    /// <summary>Seconds.</summary>
    public const double OFFER_RENEW_PERIOD = 43200;
    public const int NUM_OFFERS = 3;

    public DateTime timeCreated;
    public List<FlashOffer> offers;

    public double GetRemainingDur() => OFFER_RENEW_PERIOD - GameMath.DeltaTimeInSecs(TrustedTime.Get(), timeCreated);
    public bool HasExpired() => GetRemainingDur() <= 0;
}
