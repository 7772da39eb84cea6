namespace com.Qyx.Wexa;

/// <summary>Links and options of the product's social pages, as its server gives them.</summary>
public class QyxSocialSettingInfo
{
    public ZelkStoreGameInfo[]? StoreGameInfos;
    public string linkWebsite = "";
    public string googlePageLink = "";
    public string linkTwitter = "";
    public string LinkPolicy = "";
    public string LinkTerms = "";
    public string linkImageShareFB = "";
    public string linkFacebookPage = "";
    public string linkInstagram = "";
    public string[] facebookPermisions = ["public_profile"];
    public string[] facebookQueryFields = ["id", "email", "name", "first_name", "last_name", "picture.width(120).height(120)"];
    public int widthAvatarFacebook = 64;
    public int heightAvatarFacebook = 64;
    public bool isGetUserInfoFacebook = true;
    public bool hasInviteFriend;
    public string versionGooglePlayServices = "";
    public bool IsStartGameServicesWhenStart;
    public bool EnableLeaderBoard = true;
    public bool EnableAchievement = true;

    public ZelkStoreGameInfo? GetStoreInfo() =>
        Array.Find(StoreGameInfos ?? [], static store => store?.StorePublishType == EStorePublishType.GooglePlayStore);

    /// <summary>Empty while no store is set.</summary>
    public static string GetUrlGameOnStore()
    {
        string store = Library.Address("store");
        return store.Length == 0 ? "" : store.TrimEnd('/') + "/store/apps/details?id=" + Uri.EscapeDataString(Library.PackageId);
    }

    public string GetUrlDeveloperOnStore() => GetStoreInfo()?.UrlDeveloperOnStore ?? "";

    public string GetEmailContact() => GetStoreInfo()?.MailTo ?? "";
}
