/*
 * Adds to QyxCoreManager one independent switch per outside service, each false until somebody
 * sets it. Setting one only stores the flag on that instance: it adds no manager and starts no
 * request. The switches share an object with the settings fetch and the toasts, but have no effect
 * on either.
 */
namespace com.Qyx.Wexa;

// Which outside services the product includes. They are noted for whoever builds it; nothing here reads them.
public partial class QyxCoreManager
{
    public bool DefineAdColony { get; set; }
    public bool DefineAdMob { get; set; }
    public bool DefineAdNative { get; set; }
    public bool DefineUnityAds { get; set; }
    public bool DefineCharstboost { get; set; }
    public bool DefineVungle { get; set; }
    public bool DefineIronSource { get; set; }
    public bool DefineFacebookAds { get; set; }
    public bool DefineIAP { get; set; }
    public bool DefineFacebookSDK { get; set; }
    public bool DefineGameServices { get; set; }
    public bool DefineUnityAnalytic { get; set; }
    public bool DefineFirebaseAnalytic { get; set; }
    public bool DefineFirebaseCrashlytic { get; set; }
    public bool DefineFirebaseMessaging { get; set; }
    public bool DefineFirebaseAuth { get; set; }
    public bool DefineFirebaseRemote { get; set; }
    public bool DefineAppflyer { get; set; }
    public bool DefineMixPanel { get; set; }
}
