/*
 * Holds a product's names, version and bundle code for one store, which BuildManager looks up by
 * TypePlatform.
 */
namespace com.Qyx.Wexa;

public enum ETypePlatform { Android = 0, IOS = 1, Editor = 2, Amazon = 3, Samsung = 4 }

/// <summary>How the product appears in one store.</summary>
public class InfoPlatformBuild
{
    public ETypePlatform TypePlatform;
    public string ProductName = "";
    public string CompanyName = "";
    public string GameName = "";
    public string BundleIdentifier = "";
    public string Version = "";
    /// <summary>
    /// GetVersionCode passes on even a 0 from here.
    /// </summary>
    public int BundleVersionCode;
}
