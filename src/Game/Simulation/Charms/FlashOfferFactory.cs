/*
 * Fills the bundle of charm offers for the rift shop. CreateRandomBundle asks for one offer at a
 * time and passes along those already made, so that the weighted draw can avoid repeats.
 */
namespace Simulation;

public static class FlashOfferFactory
{
    /// <summary>
    /// A maxed charm is a fifth as likely as another: beside one that is not maxed, it comes up
    /// with 0.2 / 1.2, or one time in six.
    /// </summary>
    private const float MAXED_CHARM_WEIGHT = 0.2f;

    public static FlashOfferBundle CreateRandomBundle(Simulator sim)
    {
        // The creation time decides when the bundle expires, so none is made before the clock is
        // ready.
        if (!TrustedTime.IsReady())
            throw new InvalidOperationException("Trusted time is not ready you cannot create bundle without it");
        var offers = new List<FlashOffer>();
        for (int i = 0; i < FlashOfferBundle.NUM_OFFERS; i++)
            offers.Add(CreateRandomCharmOffer(sim, offers));
        return new FlashOfferBundle { timeCreated = TrustedTime.Get(), offers = offers };
    }

    /// <summary>An owned charm that none of the offers sells; without one, the first charm there is.</summary>
    public static FlashOffer CreateRandomCharmOffer(Simulator sim, List<FlashOffer> flashOffers)
    {
        var ids = new List<int>();
        var weights = new List<float>();
        foreach ((int id, CharmEffectData charm) in sim.allCharmEffects)
        {
            if (!charm.IsLocked() && !flashOffers.Exists(offer => offer.charmId == id))
            {
                // Both lists must grow together, because the draw on weights returns an index into
                // ids.
                ids.Add(id);
                weights.Add(charm.IsMaxed() ? MAXED_CHARM_WEIGHT : 1f);
            }
        }

        // The fallback ignores the offers already made, so with fewer than three unlocked charms
        // the bundle can hold the same charm twice or more.
        return CreateCharmOffer(ids.Count > 0 ? ids[GameMath.GetRouletteOutcome(weights, GameMath.RandType.NoSeed)] : CharmIds.allIds[0]);
    }

    public static FlashOffer CreateCharmOffer(int id) => new() { type = FlashOffer.Type.CHARM, charmId = id };
}
