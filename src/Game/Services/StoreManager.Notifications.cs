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
    public static void SetNotifications(double freeChestInSeconds, double timeUntilShopPackOffer, double minesDuration, double sideQuestDuration) => throw new NotImplementedException();

    public static void CancelNotifications() => throw new NotImplementedException();

    public static void RegisterForNotifications()
    {
    }
}
