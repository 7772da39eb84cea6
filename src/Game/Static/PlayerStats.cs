using Engine.Host;

namespace Static;

/// <summary>Counts what the player does over the whole life of the game.</summary>
public static partial class PlayerStats
{
    public static int numLogins;

    /// <summary>Seconds of play. A float would stand still after some days.</summary>
    public static double lifeTime;

    public static double spentCredits;
    public static double spentMyth;
    public static double spentScraps;
    public static double spentTokens;
    public static double spentAeons;

    public static Dictionary<string, int> numUsedMerchantItems = [];

    public static int numAdDragonCatch;
    public static int numAdDragonMiss;
    public static int numAdAccept;
    public static int numAdCancel;
    public static int numFreeCredits;
    public static int numTotTap;

    /// <summary>A map a family, from the platform's id to whether the tier was earned; families and tiers in the order of the screen.</summary>
    public static List<Dictionary<string, bool>> achievements;

    public static List<int> iapsMade;
    public static int numTrinketPacksOpened;
    public static int numTotalDailySkip;
    public static int numTotalDailyCompleted;
    public static int allTimeCharmPacksOpened;
    public static int allTimeFlashOffersPurchased;

    public static void OnSessionStart() => numLogins++;

    /// <summary>Seconds since the program started.</summary>
    public static float GetSessionTime() => (float)Clock.SinceStart;

    public static void Update(float dt) => lifeTime += dt;

    public static void OnCurrencySpent(CurrencyType type, double amount)
    {
        switch (type)
        {
            case CurrencyType.GOLD:
                break;
            case CurrencyType.CREDITS:
                spentCredits += amount;
                break;
            case CurrencyType.MYTHSTONES:
                spentMyth += amount;
                break;
            case CurrencyType.SCRAPS:
                spentScraps += amount;
                break;
            case CurrencyType.TOKENS:
                spentTokens += amount;
                break;
            case CurrencyType.AEONS:
                spentAeons += amount;
                break;
            default:
                throw new NotImplementedException();
        }
    }

    public static void OnDailySkip() => numTotalDailySkip++;

    public static void OnDailyComplete()
    {
        numTotalDailyCompleted++;
        CheckDailtyQuestAchievement(numTotalDailyCompleted);
    }

    public static void OnUsedMerchantItem(string id) =>
        numUsedMerchantItems[id] = numUsedMerchantItems.GetValueOrDefault(id) + 1;

    public static void OnAdDragonCatch() => numAdDragonCatch++;

    public static void OnAdDragonMiss() => numAdDragonMiss++;

    public static void OnAdAccept()
    {
        numAdAccept++;
        Send(StatisticId.ADS_ACCEPTED, numAdAccept);
    }

    public static void OnAdCancel() => numAdCancel++;

    public static void OnFreeCredits() => numFreeCredits++;

    public static void OnTap()
    {
        numTotTap++;
        CheckTapAchievement();
    }

    public static void OnUserBuySkin(List<string> skinNames)
    {
        var statistics = new Dictionary<string, int>();
        foreach (string name in skinNames)
            statistics["SKIN_" + name + "_BOUGHT"] = 1;
        PlayfabManager.SendUserStatistics(statistics);
    }

    public static void OpenedLootpack(ShopPack? shopPack)
    {
        if (shopPack is not ShopPackTrinket)
            return;
        numTrinketPacksOpened++;
        Send(StatisticId.TRINKET_PACK_OPENED, numTrinketPacksOpened);
    }

    public static void BoughtFlashOffer()
    {
        allTimeFlashOffersPurchased++;
        Send(StatisticId.RIFT_FLASH_OFFER_BOUGHT, allTimeFlashOffersPurchased);
    }

    /// <summary>For a game deleted by the player.</summary>
    public static void ResetSoft()
    {
        numTotTap = 0;
        lifeTime = 0;
        numTotalDailyCompleted = 0;
        numTotalDailySkip = 0;
        spentCredits = spentMyth = spentScraps = 0;
    }

    private static void Send(string statistic, int value) =>
        PlayfabManager.SendUserStatistics(new Dictionary<string, int> { [statistic] = value });
}
