namespace Simulation;

public partial class Simulator
{
    /// <summary>
    /// A clock that once ran ahead has left marks that lie in the future and would lock what waits for them.
    /// The largest date is no mark; the model step sets it.
    /// </summary>
    public void ForgetFutureTimes(DateTime now)
    {
        Clamp(ref lootpackFreeLastOpenTimeServer);
        Clamp(ref lastCappedWatchedTime);
        Clamp(ref lastOfferEndTime);
        Clamp(ref lastRiftOfferEndTime);
        Clamp(ref mineScrap.timeCollected);
        Clamp(ref mineToken.timeCollected);
        Clamp(ref dailyQuestCollectedTime);
        Clamp(ref riftRestRewardCollectedTime);
        if (shopPackOffer is { } offer)
            Clamp(ref offer.timeStart);
        if (flashOfferBundle is { } bundle)
            Clamp(ref bundle.timeCreated);

        void Clamp(ref DateTime mark)
        {
            if (mark > now && mark != DateTime.MaxValue)
                mark = now;
        }
    }
}
