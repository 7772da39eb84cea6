namespace Simulation;

/// <summary>What the shop sells as a unit. Timed offers are packs that the shop shows one at a time.</summary>
public abstract class ShopPack
{
    public enum Type
    {
        NONE = 0,
        RIFT = 1,
    }

    /// <summary>Seconds between the end of an offer and the next draw.</summary>
    public const double TIME_BETWEEN_SHOP_OFFERS = 43200;

    /// <summary>Seconds after the last rift offer until a known one may come again.</summary>
    public const double RIFT_OFFER_CAN_APPEAR_PERIOD = 604800;

    public const double STARTER_PACK_OFFER_DURATION = 172800;
    public const double STARTER_PACK_REPEATED_OFFER_DURATION = 43200;
    public const double RUNE_OFFER_DURATION = 43200;
    public const double TOKEN_OFFER_DURATION = 43200;
    public const double CURRENCY_OFFER_DURATION = 43200;
    public const double PIJAMA_OFFER_DURATION = 43200;
    public const double FIVE_TRINKETS_DURATION = 28800;
    public const double MIDGAME_ONETIME_OFFER_DURATION = 86400;
    public const double RIFT_OFFER_DURATION = 86400;

    /// <summary>The timed offers. Packs that were handed out never stay in here.</summary>
    public static List<ShopPack>? all;

    public DateTime timeStart;

    /// <summary>Seconds; read through <see cref="GetTotalTime"/>.</summary>
    public double totalTime;

    public string name;

    /// <summary>Sold through the platform's store as product <see cref="iapIndex"/>.</summary>
    public bool isIAP;
    public CurrencyType currency;
    public double cost;
    public int iapIndex;

    /// <summary>Entry k: how many gear items of at least level k.</summary>
    public int[]? numGears;
    public float runeChance;
    public int numRunes;
    public int numTrinkets;
    public int numTrinketPacks;
    public int numCharms;
    public double credits;
    public double scrapsMin;
    public double scrapsMax;
    public double tokensMin;
    public double tokensMax;
    public int numSkins;
    public bool isOffer;
    public Type type;

    /// <summary>The buy button of the pack's popup waits half a second.</summary>
    public bool spamProtection;

    public virtual float GetChanceWeight(Simulator sim) => throw new NotImplementedException();

    public virtual bool CanAppear(Simulator sim) => throw new NotImplementedException();

    public virtual void OnAppeared()
    {
    }

    public virtual void OnCheckout()
    {
    }

    public virtual void OnAccepted()
    {
    }

    public virtual List<int>? GetSkins() => null;

    public virtual double GetTotalTime() => totalTime;

    /// <summary>Withdraws the current offer at once.</summary>
    public virtual bool ShouldDiscard(Simulator sim) => false;

    /// <summary>Pushes the current offer out as soon as this one can appear.</summary>
    public virtual bool ShouldOverrideExisting(Simulator sim) => false;

    /// <summary>After a purchase, an offer that can no longer appear is withdrawn.</summary>
    public virtual bool CanBeDiscarded(Simulator sim) => true;

    public virtual string GetName() => LM.Get(name);

    public string GetPriceString() => GameMath.GetDoubleString(cost);

    public int GetNumGears()
    {
        int sum = 0;
        foreach (int num in numGears ?? [])
            sum += num;
        return sum;
    }

    public int GetLootpackMaxGearLevel()
    {
        for (int level = (numGears?.Length ?? 0) - 1; level > 0; level--)
        {
            if (numGears![level] > 0)
                return level;
        }
        return 0;
    }

    public static void InitAll() => all =
    [
        new ShopPackStarter(),
        new ShopPackRune(),
        new ShopPackToken(),
        new ShopPackCurrency(),
        new ShopPackFiveTrinkets(),
        new ShopPackBigGem(),
        new ShopPackBigGemTwo(),
        new ShopPackRiftOffer01(),
        new ShopPackRiftOffer02(),
        new ShopPackRiftOffer03(),
    ];

    public static bool IsAnyOfferAvailable(Simulator sim)
    {
        foreach (ShopPack pack in GetCatalogue())
        {
            if (pack.CanAppear(sim))
                return true;
        }
        return false;
    }

    /// <summary>New packs to choose from; the offer shown last is among them only when nothing else can appear.</summary>
    public static List<ShopPack> GetAllAvailableTimedOffers(Simulator sim)
    {
        List<ShopPack> available = GetCatalogue().FindAll(pack => pack.CanAppear(sim));
        all = null;
        List<ShopPack> others = available.FindAll(pack => !WasShownLast(pack, sim));
        return others.Count > 0 ? others : available;
    }

    /// <summary>
    /// Whether one of <see cref="GetAllAvailableTimedOffers"/> would push the current offer out. Asked in every step,
    /// so it makes no packs.
    /// </summary>
    public static bool IsAnyOfferOverriding(Simulator sim)
    {
        foreach (ShopPack pack in GetCatalogue())
        {
            if (pack.ShouldOverrideExisting(sim) && pack.CanAppear(sim)
                && (!WasShownLast(pack, sim) || IsOnlyOneAvailable(pack, sim)))
                return true;
        }
        return false;
    }

    private static bool IsOnlyOneAvailable(ShopPack pack, Simulator sim) =>
        !GetCatalogue().Exists(other => other != pack && other.CanAppear(sim));

    private static List<ShopPack> GetCatalogue()
    {
        if (all is null)
            InitAll();
        return all!;
    }

    private static bool WasShownLast(ShopPack pack, Simulator sim) =>
        SaveLoadManager.ConvertShopPack(pack) == sim.lastShopPackOffer;
}
