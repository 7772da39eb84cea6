namespace Simulation;

public static class FlashOfferFactory
{
    public static FlashOfferBundle CreateRandomBundle() => throw new NotImplementedException();
    public static FlashOffer CreateRandomCharmOffer(List<FlashOffer> flashOffers) => throw new NotImplementedException();
    public static FlashOffer CreateCharmOffer(int id) => throw new NotImplementedException();
}
