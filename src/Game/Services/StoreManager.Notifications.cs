namespace Services;

// Notices that wait for the player while the game is closed.
public static partial class StoreManager
{
    public static bool areNotificationsAllowed;
    public static bool askedToAllowNotifications;
    public static bool mineNotifications;
    public static bool specialOffersNotifications;
    public static bool freeChestsNotifications;
    public static bool sideQuestNotifications;

    /// <summary>Seconds from now; 0 or less for none.</summary>
    public static void SetNotifications(double freeChestInSeconds, double timeUntilShopPackOffer, double minesDuration, double sideQuestDuration)
    {
        CancelNotifications();
        if (!areNotificationsAllowed)
            return;
        SetNotification(freeChestsNotifications, freeChestInSeconds, "NOTIF_FREE_CHEST");
        SetNotification(specialOffersNotifications, timeUntilShopPackOffer, "NOTIF_SHOP_OFFER");
        SetNotification(mineNotifications, minesDuration, "NOTIF_MINE_COLLECT");
        SetNotification(sideQuestNotifications, sideQuestDuration, "NOTIF_DAILY_QUEST");
    }

    public static void CancelNotifications() => Outside.Notifications.CancelAll();

    /// <summary>The hook for asking the platform's permission; a desktop needs none.</summary>
    public static void RegisterForNotifications()
    {
    }

    private static void SetNotification(bool isOn, double duration, string key)
    {
        if (isOn && duration > 0)
            Outside.Notifications.Schedule(duration, LM.Get(key), "");
    }
}
