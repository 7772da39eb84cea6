namespace Static;

public static partial class PlayerStats
{
    public static void OnOfferOffered(OfferId id) => throw new NotImplementedException();

    public static void OnOfferCheckout(OfferId id) => throw new NotImplementedException();

    public static void OnOfferAccepted(OfferId id) => throw new NotImplementedException();
}
