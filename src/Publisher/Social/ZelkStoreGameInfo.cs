namespace com.Qyx.Wexa;

public enum EStorePublishType { AppleStore = 0, GooglePlayStore = 1, SamsungStore = 2, AmazonStore = 3 }

/// <summary>The product's entry in one store.</summary>
public class ZelkStoreGameInfo
{
    public EStorePublishType StorePublishType;
    public string NameStore = "";
    public string UrlGameOnStore = "";
    public string UrlDeveloperOnStore = "";
    public string MailTo = "";
}
