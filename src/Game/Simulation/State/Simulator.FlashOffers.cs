namespace Simulation;

public partial class Simulator
{
    private const double FLASH_OFFER_COST = 100;

    public CurrencyType GetFlashOfferCurrencyType(FlashOffer.Type type) => CurrencyType.CREDITS;
    public double GetFlashOfferCost(FlashOffer.Type type) => FLASH_OFFER_COST;

    public int GetFlashOfferCharmCount(FlashOffer.Type type) => type == FlashOffer.Type.CHARM
        ? RiftQuest.FLASH_OFFER_COUNTS[riftDiscoveryIndex]
        : throw new NotImplementedException(type.ToString());

    public bool CanAffordFlashOffer(FlashOffer offer) =>
        CanCurrencyAfford(GetFlashOfferCurrencyType(offer.type), GetFlashOfferCost(offer.type));

    public bool TryBuyFlashOffer(int offerIndex)
    {
        FlashOffer offer = flashOfferBundle!.offers[offerIndex];
        if (offer.isBought)
            throw new InvalidOperationException("This offer has already bought");
        if (!CanAffordFlashOffer(offer))
            return false;
        ConsumeCurrency(GetFlashOfferCurrencyType(offer.type), GetFlashOfferCost(offer.type));
        offer.isBought = true;
        offer.boughtAmount = GetFlashOfferCharmCount(offer.type);
        AddCharmCard(offer.charmId, offer.boughtAmount);
        PlayerStats.BoughtFlashOffer();
        return true;
    }
}
