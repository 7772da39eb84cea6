/*
 * Checks the parts of the library that need no server answer: advert questions and pacing, event
 * parameters, the lifetime of managers, ciphers and the classification of screens. The tests use
 * the managers through their static Instance or place them on Guest's stage, where waking and
 * destroying take effect. Stored values go through Library.Preferences, which Guest renews for
 * each test.
 */
using System.Reflection;
using Tessiq;

namespace Publisher.Tests;

public sealed class LibraryTests : Guest
{
    /// <summary>No network is connected, so nothing is ever ready or shown.</summary>
    [Fact]
    public void NoNetworkHasAnythingToShow()
    {
        // The questions answered with yes; any other public bool method that AdsManager declares
        // must say no, so a new one is tested without being listed.
        string[] yes = ["IsEnalbleAds", "IsInterstitialDue", "IsIronSourceBannerReady", "HideBannerAds", "DestroyBannerAds"];
        foreach (MethodInfo question in typeof(AdsManager).GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly).Where(method => method.ReturnType == typeof(bool)))
        {
            // Takes a parameter's default where it has one, otherwise the zero value of its type.
            // A string without a default would throw here, since it has no parameterless
            // constructor.
            object?[] nothing = [.. question.GetParameters().Select(parameter => parameter.HasDefaultValue ? parameter.DefaultValue : Activator.CreateInstance(parameter.ParameterType))];
            Assert.True((bool)question.Invoke(AdsManager.Instance, nothing)! == yes.Contains(question.Name), question.Name);
        }
    }

    [Fact]
    public void InterstitialsArePaced()
    {
        AdsManager ads = AdsManager.Instance;
        Assert.True(ads.IsInterstitialDue());
        // Zero is not taken over as an interval: the default of 15 stays.
        ads.ShowInterstitialAds(0);
        Assert.Equal(15, ads.adConfigData!.timeIntervalInterstitial);
        ads.ShowInterstitialAds(30);
        // With the 30 just passed in, 20 elapsed is too early and 40 is enough. Had 15 stayed in
        // force, 20 would already be due.
        ads.lastTimeShowInterstital = (float)Clock.SinceStart - 20f;
        Assert.False(ads.IsInterstitialDue());
        ads.lastTimeShowInterstital -= 20f;
        Assert.True(ads.IsInterstitialDue());
        // The counter holds an advert back even though its time has come.
        ads.adConfigData.counterIntervalShowInterstitial = 3;
        Assert.False(ads.IsInterstitialDue());
    }

    [Fact]
    public void EventsCarryTheDeviceUnlessTheirCallerDoes()
    {
        Place(new QyxCoreManager());
        var parameters = new Dictionary<string, string> { ["ads_network"] = "AdMob" };
        EventsManager.Instance.LogEvent("ads_interstitial_close", parameters);
        // The six device entries are added to the caller's own dictionary, behind what it already
        // held. The second call finds them there and adds nothing, which leaves 1 + 6 = 7.
        Assert.Equal(["ads_network", "country", "city", "deviceModel", "countryCode", "os", "version"], parameters.Keys);
        EventsManager.Instance.LogEvent("again", parameters);
        Assert.Equal(7, parameters.Count);
    }

    [Fact]
    public void ThereIsOneOfEachManager()
    {
        Assert.Same(SocialManager.Instance, SocialManager.Instance);
        Assert.Equal("[@SocialManager]", SocialManager.Instance.Node.Name);
        SocialManager first = SocialManager.Instance;
        first.Node.Destroy();
        // Asking for the instance creates a new one once the old is destroyed.
        Assert.NotSame(first, SocialManager.Instance);

        QyxCoreManager core = Place(new QyxCoreManager());
        // The newcomer gives way and the first manager stays.
        Assert.True(Place(new QyxCoreManager()).IsDestroyed);
        Assert.Same(core, QyxCoreManager.Instance);

        // Managers that stand side by side in a scene all wake up, though some move away while they do.
        core.Node.Destroy();
        var beside = new EventsManager();
        stage.Root.Add(new Node("Scene") { Children = { new Node { Behaviours = { new QyxCoreManager() } }, new Node { Behaviours = { beside } } } });
        Assert.True(beside.IsLive);

        BuildManager build = Place(new BuildManager());
        // Destroying the duplicate must not clear the reference to the first.
        Place(new BuildManager()).Node.Destroy();
        Assert.Same(build, BuildManager.Instance);
        build.Node.Destroy();
        // Unlike SocialManager, this one is not created on demand.
        Assert.Null(BuildManager.Instance);
    }

    [Theory]
    [InlineData("")]
    [InlineData("Grüße 👉")]
    public void TextsComeBackFromBothCiphers(string text)
    {
        Assert.Equal(text, DataEncryption.DecryptString(DataEncryption.EncryptString(text)));
        // Text that was never encrypted gives null instead of an exception.
        Assert.Null(DataEncryption.DecryptString("12345"));
        SecretPreferences.SetString("name", text);
        string stored = Library.Preferences.GetString("name");
        Assert.Equal(text, SecretPreferences.GetString("name", "none"));
        // A stored value is bound to its key: copied under another name it cannot be read, and the
        // default comes back.
        Library.Preferences.SetString("other", stored);
        Assert.Equal("none", SecretPreferences.GetString("other", "none"));
    }

    /// <summary>
    /// 1242 by 2688 and 828 by 1792 share the ratio 0.46205, while 1125 by 2436 gives 0.46182, so
    /// the comparison has to separate values that close. 1080 by 1920 equals 1242 by 2208 at
    /// 0.5625, and 0.5 matches no device.
    /// </summary>
    [Theory]
    [InlineData(1125, 2436, QyxEResolutionDevice.iPhoneX_1125_2436)]
    [InlineData(1242, 2688, QyxEResolutionDevice.iPhoneXR_828_1792)]
    [InlineData(1080, 1920, QyxEResolutionDevice.iPhone7_Plus_5_5_1242_2208)]
    [InlineData(720, 1440, QyxEResolutionDevice.None)]
    public void ScreensAreKnownByTheirRatio(int width, int height, QyxEResolutionDevice device) => Assert.Equal(device, QyxCoreManager.Classify(width, height));
}
