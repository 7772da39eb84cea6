namespace com.Qyx.Wexa;

// What opens in the browser or in the mail program.
public partial class SocialManager
{
    public void OpenRateGame() => ZelkMobileUtils.OpenURL(GetLinkGame());

    public string GetLinkGame() => QyxSocialSettingInfo.GetUrlGameOnStore();

    public void OpenLinkDeveloper() => ZelkMobileUtils.OpenURL(socialSettingInfo.GetUrlDeveloperOnStore());

    public void OpenLinkPolicy() => ZelkMobileUtils.OpenURL(socialSettingInfo.LinkPolicy);

    public void OpenLinkTerms() => ZelkMobileUtils.OpenURL(socialSettingInfo.LinkTerms);

    public void OpenLinkFacebookPage() => ZelkMobileUtils.OpenURL(socialSettingInfo.linkFacebookPage);

    public void OpenLinkInstagram() => ZelkMobileUtils.OpenURL(socialSettingInfo.linkInstagram);

    public void OpenTwitterPage() => ZelkMobileUtils.OpenURL(socialSettingInfo.linkTwitter);

    public void OpenWebsite() => ZelkMobileUtils.OpenURL(socialSettingInfo.linkWebsite);

    public void OpenGooglePage() => ZelkMobileUtils.OpenURL(socialSettingInfo.googlePageLink);

    public string GetLinkImageShareFB() => socialSettingInfo.linkImageShareFB;

    public void ContactUs() => SendMail();

    public void SendMail()
    {
        string address = EscapeURL(socialSettingInfo.GetEmailContact()).Replace("%40", "@");
        string subject = EscapeURL(BuildManager.GetGameName() + " [" + BuildManager.GetVersion() + "] Support");
        if (Uri.TryCreate("mailto:" + address + "?subject=" + subject + "&body=" + EscapeURL("Feedback:"), UriKind.Absolute, out Uri? letter))
            Library.OpenLink(letter);
    }

    public void ShareTwitter(string styleGame)
    {
        string page = Library.Address("twitter");
        if (page.Length == 0)
            return;
        string name = BuildManager.GetGameName();
        string text = "What an awesome trending " + styleGame + " game! \nVery funny, exciting, and challenge!\nCheck it Out! 👉" + name + "👈 \n#"
            + name.Replace(" ", "") + " #Playing #Free #" + styleGame + " #Game #Awesome #Fun #Trending #Trend #" + BuildManager.GetCompanyName();
        ZelkMobileUtils.OpenURL(page.TrimEnd('/') + "/intent/tweet?url=" + EscapeURL(GetLinkGame()) + "&text=" + EscapeURL(text));
    }

    public static string EscapeURL(string url) => Uri.EscapeDataString(url);
}
