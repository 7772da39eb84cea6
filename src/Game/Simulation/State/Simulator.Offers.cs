using Engine.Host;

namespace Simulation;

// The timed offer of the shop.
public partial class Simulator
{
    private void UpdateShopOffer(DateTime now)
    {
        if (!TutorialManager.IsShopTabUnlocked())
            return;
        bool hasOverrider = HasOverriderShopPack();
        if (shopPackOffer != null)
        {
            // An offer that is being paid for does not run out.
            bool hasEnded = !UiManager.isPurchasing && GetOfferEnd(shopPackOffer) < now;
            if (hasEnded || hasOverrider || shopPackOffer.ShouldDiscard(this))
                ResetShopPackOffer();
        }
        else if (hasOverrider || GameMath.DeltaTimeInSecs(now, lastOfferEndTime) > ShopPack.TIME_BETWEEN_SHOP_OFFERS)
        {
            TryGetRandomShopPack();
            UiManager.stateJustChanged = true;
        }
    }

    private static DateTime GetOfferEnd(ShopPack offer) => offer.timeStart.AddSeconds(offer.GetTotalTime());

    public bool HasOverriderShopPack() => ShopPack.IsAnyOfferOverriding(this);

    public void TryGetRandomShopPack()
    {
        if (!ShopPack.IsAnyOfferAvailable(this))
            return;
        shopPackOffer = GetRandomShopPack();
        if (shopPackOffer == null)
            return;
        if (shopPackOffer is ShopPackStarter && ShopPackStarter.appeared)
            ShopPackStarter.appearedBefore = true;
        shopPackOffer.timeStart = TrustedTime.Get();
        shopPackOffer.OnAppeared();
        // Nobody is called to what is not for sale.
        shopOfferNotification = Purchases.IsForSale(shopPackOffer);
    }

    public void ResetShopPackOffer()
    {
        if (shopPackOffer == null)
            return;
        DateTime end = TrustedTime.IsReady() ? TrustedTime.Get() : GetOfferEnd(shopPackOffer);
        lastOfferEndTime = end;
        if (shopPackOffer.type == ShopPack.Type.RIFT || !TrustedTime.IsReady())
            lastRiftOfferEndTime = end;
        lastShopPackOffer = SaveLoadManager.ConvertShopPack(shopPackOffer);
        shopPackOffer = null;
        shopOfferNotification = false;
        UiManager.stateJustChanged = true;
    }

    /// <summary>The weighted draw of the next offer; an infinite weight always wins.</summary>
    public ShopPack? GetRandomShopPack() =>
        GameMath.GetWeightedFromEnd(ShopPack.GetAllAvailableTimedOffers(this), pack => pack.GetChanceWeight(this), GameMath.RandType.Artifact);

    /// <summary>Seconds; negative when the next offer is overdue.</summary>
    public double GetTimeForNextShopOffer() =>
        !TutorialManager.IsShopTabUnlocked() || !TrustedTime.IsReady() || shopPackOffer != null
            ? 0
            : ShopPack.TIME_BETWEEN_SHOP_OFFERS - GameMath.DeltaTimeInSecs(TrustedTime.Get(), lastOfferEndTime);

    /// <summary>Pays out a gem pack bought in the store: over the shop when it is told where, else over the battle.</summary>
    public void OnIap(int index, bool rainOnUi = false, DropPosition? dropPosition = null)
    {
        Log.Message("Sim got new iap: " + index);
        if (rainOnUi && dropPosition != null)
            activeWorld.RainCurrencyOnUi(UiState.HUB_SHOP, CurrencyType.CREDITS, CREDIT_PACKS_AMOUNT[index], dropPosition);
        else
            activeWorld.RainCredits(CREDIT_PACKS_AMOUNT[index]);
    }
}
