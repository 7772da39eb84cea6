/*
 * Serves names and version straight from Library, and the version code from a store record in
 * InfoBuilds. The static methods work without a scene object; the version code needs an instance
 * with InfoBuilds filled.
 */
namespace com.Qyx.Wexa;

/// <summary>What the product is called and which version it is.</summary>
public class BuildManager : ManualSingletonMono<BuildManager>
{
    public InfoPlatformBuild[] InfoBuilds = [];

    public static string GetVersion() => Library.Version;

    public static string GetGameName() => Library.ProductName;

    public static string GetCompanyName() => Library.CompanyName;

    public InfoPlatformBuild? GetInfoPlatform() => Array.Find(InfoBuilds, static build => build.TypePlatform == ETypePlatform.Android);

    /// <summary>
    /// Gives 1 when InfoBuilds holds no Android record; otherwise the first one counts.
    /// </summary>
    public int GetVersionCode() => GetInfoPlatform()?.BundleVersionCode ?? 1;

    protected override void Initialization() { }
    public void SetupInfoBuildiOS() { }
    public void SetupInfoBuildAndroid() { }
    public void SetupInfoBuildAmazon() { }
    public void SetupInfoBuildSamsung() { }
    public void SaveBuildInfo() { }
    public void LoadBuildInfo() { }
}
