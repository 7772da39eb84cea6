namespace Static;

public static partial class PlayerStats
{
    // The holiday and the five-trinkets offer have no statistics.
    private static readonly Dictionary<OfferId, (string Offered, string Checkout, string Accepted)> offerStatistics = new()
    {
        [OfferId.STARTER_PACK] = (StatisticId.STARTER_PACK_OFFER_OFFERED, StatisticId.STARTER_PACK_OFFER_CHECKOUT, StatisticId.STARTER_PACK_OFFER_ACCEPTED),
        [OfferId.TOKEN_PACK] = (StatisticId.TOKEN_PACK_OFFER_OFFERED, StatisticId.TOKEN_PACK_OFFER_CHECKOUT, StatisticId.TOKEN_PACK_OFFER_ACCEPTED),
        [OfferId.RUNE_PACK] = (StatisticId.RUNE_PACK_OFFER_OFFERED, StatisticId.RUNE_PACK_OFFER_CHECKOUT, StatisticId.RUNE_PACK_OFFER_ACCEPTED),
        [OfferId.CURRENCY_PACK] = (StatisticId.CURRENCY_PACK_OFFER_OFFERED, StatisticId.CURRENCY_PACK_OFFER_CHECKOUT, StatisticId.CURRENCY_PACK_OFFER_ACCEPTED),
        [OfferId.THREE_PIJAMA_PACK] = (StatisticId.PAJAMASKIN_PACK_OFFER_OFFERED, StatisticId.PAJAMASKIN_PACK_OFFER_CHECKOUT, StatisticId.PAJAMASKIN_PACK_OFFER_ACCEPTED),
        [OfferId.ONE_TIME_MIDEGAME_GEM_OFFER] = (StatisticId.MID_GEM_PACK_OFFER_OFFERED, StatisticId.MID_GEM_PACK_OFFER_CHECKOUT, StatisticId.MID_GEM_PACK_OFFER_ACCEPTED),
        [OfferId.ONE_TIME_LATEGAME_GEM_OFFER] = (StatisticId.LATE_GEM_PACK_OFFER_OFFERED, StatisticId.LATE_GEM_PACK_OFFER_CHECKOUT, StatisticId.LATE_GEM_PACK_OFFER_ACCEPTED),
        [OfferId.ONE_TIME_PURCHASE_RIFT_OFFER_01] = (StatisticId.RIFT_OFFER_01_OFFERED, StatisticId.RIFT_OFFER_01_CHECKOUT, StatisticId.RIFT_OFFER_01_ACCEPTED),
        [OfferId.ONE_TIME_PURCHASE_RIFT_OFFER_02] = (StatisticId.RIFT_OFFER_02_OFFERED, StatisticId.RIFT_OFFER_02_CHECKOUT, StatisticId.RIFT_OFFER_02_ACCEPTED),
        [OfferId.ONE_TIME_PURCHASE_RIFT_OFFER_03] = (StatisticId.RIFT_OFFER_03_OFFERED, StatisticId.RIFT_OFFER_03_CHECKOUT, StatisticId.RIFT_OFFER_03_ACCEPTED),
    };

    /// <summary>The offer came up in the shop.</summary>
    public static void OnOfferOffered(OfferId id)
    {
        if (offerStatistics.TryGetValue(id, out (string Offered, string Checkout, string Accepted) names))
            Send(names.Offered, 1);
    }

    /// <summary>The player opened it.</summary>
    public static void OnOfferCheckout(OfferId id)
    {
        if (offerStatistics.TryGetValue(id, out (string Offered, string Checkout, string Accepted) names))
            Send(names.Checkout, 1);
    }

    /// <summary>The player bought it.</summary>
    public static void OnOfferAccepted(OfferId id)
    {
        if (offerStatistics.TryGetValue(id, out (string Offered, string Checkout, string Accepted) names))
            Send(names.Accepted, 1);
    }
}
