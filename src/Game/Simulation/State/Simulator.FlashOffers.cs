namespace Simulation;

public partial class Simulator
{
    public CurrencyType GetFlashOfferCurrencyType(FlashOffer.Type type) => throw new NotImplementedException();
    public double GetFlashOfferCost(FlashOffer.Type type) => throw new NotImplementedException();
    public int GetFlashOfferCharmCount(FlashOffer.Type type) => throw new NotImplementedException();
    public bool CanAffordFlashOffer(FlashOffer offer) => throw new NotImplementedException();
    public bool TryBuyFlashOffer(int offerIndex) => throw new NotImplementedException();
}
