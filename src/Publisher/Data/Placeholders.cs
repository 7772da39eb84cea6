/*
 * Holds a purchase event's name, a default amount that can be changed at run time, and two
 * behaviours without logic.
 */
namespace com.Qyx.Wexa;

public static class ZelkQyxConst
{
    /// <summary>The event of a purchase.</summary>
    public const string EventNameBuyIAP = "BuyIAP";

    public static float AmountAdsDefault = 0.02f;
}

public class DeviceController : Behaviour;

public class TransactionSceneManager : Behaviour
{
    public string nameScene = "";
}
