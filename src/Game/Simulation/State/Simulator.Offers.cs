using Engine.Host;

namespace Simulation;

// The timed offer of the shop.
public partial class Simulator
{
    private void UpdateShopOffer(DateTime now)
    {
        if (!TutorialManager.IsShopTabUnlocked())
        {
            return;
        }

        bool hasOverrider = HasOverriderShopPack();
        if (shopPackOffer != null)
        {
            // An offer that is being paid for does not run out.
            bool hasEnded = !UiManager.isPurchasing && GetOfferEnd(shopPackOffer) < now;
            if (hasEnded || hasOverrider || shopPackOffer.ShouldDiscard(this))
            {
                ResetShopPackOffer();
            }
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
        {
            return;
        }

        shopPackOffer = GetRandomShopPack();
        if (shopPackOffer == null)
        {
            return;
        }

        if (shopPackOffer is ShopPackStarter && ShopPackStarter.appeared)
        {
            ShopPackStarter.appearedBefore = true;
        }

        shopPackOffer.timeStart = TrustedTime.Get();
        shopPackOffer.OnAppeared();
        shopOfferNotification = true;
    }

    public void ResetShopPackOffer()
    {
        if (shopPackOffer == null)
        {
            return;
        }

        DateTime end = TrustedTime.IsReady() ? TrustedTime.Get() : GetOfferEnd(shopPackOffer);
        lastOfferEndTime = end;
        if (shopPackOffer.type == ShopPack.Type.RIFT || !TrustedTime.IsReady())
        {
            lastRiftOfferEndTime = end;
        }

        lastShopPackOffer = SaveLoadManager.ConvertShopPack(shopPackOffer);
        shopPackOffer = null;
        UiManager.stateJustChanged = true;
    }

    /// <summary>The weighted draw of the next offer; an infinite weight always wins.</summary>
    public ShopPack? GetRandomShopPack()
    {
        List<ShopPack> candidates = ShopPack.GetAllAvailableTimedOffers(this);
        float sum = 0f;
        foreach (ShopPack pack in candidates)
        {
            sum += pack.GetChanceWeight(this);
        }

        if (sum <= 0f)
        {
            return null;
        }

        float r = GameMath.GetRandomFloat(0f, sum, GameMath.RandType.Artifact);
        for (int i = candidates.Count - 1; i >= 0; i--)
        {
            r -= candidates[i].GetChanceWeight(this);
            if (r <= 0f)
            {
                return candidates[i];
            }
        }

        return GetHeaviest(candidates, pack => pack.GetChanceWeight(this));
    }

    // Among equal weights the one nearest the end.
    private static T GetHeaviest<T>(List<T> candidates, Func<T, float> getWeight)
    {
        T best = candidates[^1];
        for (int i = candidates.Count - 2; i >= 0; i--)
        {
            if (getWeight(candidates[i]) > getWeight(best))
            {
                best = candidates[i];
            }
        }

        return best;
    }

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
        {
            activeWorld.RainCurrencyOnUi(UiState.HUB_SHOP, CurrencyType.CREDITS, CREDIT_PACKS_AMOUNT[index], dropPosition);
        }
        else
        {
            activeWorld.RainCredits(CREDIT_PACKS_AMOUNT[index]);
        }
    }
}
