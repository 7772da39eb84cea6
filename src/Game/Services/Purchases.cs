namespace Services;

/// <summary>Carries a purchase through the platform's store and hands over what was bought.</summary>
public static class Purchases
{
    /// <summary>Products 1 to 5 are the gem packs; the timed offers follow.</summary>
    private const int FIRST_OFFER = 6;

    public static string GetProductId(int iapIndex) => "product_" + iapIndex;

    /// <summary>Without a store, what costs money is only to be looked at.</summary>
    public static bool IsForSale(ShopPack pack) => !pack.isIAP || Outside.Store.IsAvailable;

    /// <summary>
    /// Starts the purchase of a gem pack or of the current offer, and answers whether it was bought. Without a store,
    /// or when the player thinks better of it, nothing is given.
    /// </summary>
    /// <param name="rainOnUi">Gems rain on the shop page instead of the battle.</param>
    public static void Buy(int iapIndex, bool rainOnUi, DropPosition dropPosition, Action<bool> onAnswer)
    {
        ShopPack? offer = Main.instance.sim.shopPackOffer;
        if (!Outside.Store.IsAvailable || (iapIndex >= FIRST_OFFER && offer?.iapIndex != iapIndex))
        {
            UiManager.isPurchasing = false;
            onAnswer(false);
            return;
        }
        Outside.Store.Buy(GetProductId(iapIndex), isBought =>
        {
            UiManager.isPurchasing = false;
            if (isBought)
                Deliver(iapIndex, offer, rainOnUi, dropPosition);
            onAnswer(isBought);
        });
    }

    private static void Deliver(int iapIndex, ShopPack? offer, bool rainOnUi, DropPosition dropPosition)
    {
        // A cloud save may have replaced the game while the store was asking.
        Simulator sim = Main.instance.sim;
        if (iapIndex < FIRST_OFFER)
        {
            sim.OnIap(iapIndex, rainOnUi, dropPosition);
        }
        else
        {
            offer!.OnAccepted();
            sim.TryOpenLootpack(offer);
        }
        Main.instance.TrySave();
    }
}
