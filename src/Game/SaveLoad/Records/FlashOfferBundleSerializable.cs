namespace SaveLoad;

public class FlashOfferBundleSerializable
{
    public long timeCreated;
    public List<FlashOffer> offers;
}
