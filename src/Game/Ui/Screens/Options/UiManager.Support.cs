using System.Runtime.InteropServices;

namespace Ui;

// Letters to the makers, and the players' own places. As delivered there are no addresses, and nothing leads there.
public partial class UiManager
{
    private static string SupportAddress => Outside.Settings.Get("link.support", "");
    private static string WikiPage => Outside.Settings.Get("link.wiki", "");
    private static string CommunityPage => Outside.Settings.Get("link.community", "");

    private void InitLinks(HubOptions page)
    {
        page.buttonContact.onClick = OnClickedContact;
        page.buttonWiki.onClick = OnClickedWiki;
        page.buttonCommunity.onClick = OnClickedCommunity;
        page.ShowLinks(SupportAddress.Length > 0, WikiPage.Length > 0, CommunityPage.Length > 0);
    }

    public void OnClickedContact() => GoTo(UiState.SUPPORT_POPUP, SoundArchieve.inst.uiTabSwitch);

    private void InitSupportPopup()
    {
        panelSupportPopup.reportBug.onClick = Button_SupportReportBug;
        panelSupportPopup.reportPaymentIssue.onClick = Button_SupportPaymentIssue;
        panelSupportPopup.feedback.onClick = Button_SupportFeedback;
        panelSupportPopup.close.onClick = Button_SupportClosePopup;
    }

    private void OpenSupport() => OpenHub(UiState.SUPPORT_POPUP, SubContent.OPTIONS, SubContent.SUPPORT);

    public void Button_SupportClosePopup() => GoTo(UiState.HUB_OPTIONS, SoundArchieve.inst.uiMenuBack);

    public void Button_SupportReportBug() => Write(
        "[BUG] VhO Support",
        "Please describe what happened:\nHow did it happen?\nIf you have a screenshot of the issue, please attach it to this e-mail.");

    public void Button_SupportPaymentIssue() => Write(
        "[PAYMENT ISSUE] VhO Support",
        "Please describe what happened:\nIf you have a purchase receipt, please attach it to this e-mail.");

    public void Button_SupportFeedback() => Write("[FEEDBACK] VhO Support", "Please give us your feedback:");

    private void Write(string subject, string questions)
    {
        if (panelSupportPopup.bTimer < PanelSupportPopup.PAUSE)
            return;
        string ids = $"id: {PlayfabManager.playerId} | other: {GetOtherIds()} | version: {Cheats.version} | {RuntimeInformation.OSDescription}\n";
        if (Outside.Links.Mail(SupportAddress, subject, questions + "\n\n\n" + ids))
            panelSupportPopup.Toast();
        AddUiSound(SoundArchieve.inst.uiTabSwitch);
        panelSupportPopup.bTimer = 0f;
    }

    /// <summary>Under which names this installation has played before.</summary>
    public static string GetOtherIds() => string.Join(" - ", (PlayfabManager.allPlayfabIds ?? []).Where(id => id != PlayfabManager.playerId));

    public void OnClickedWiki()
    {
        if (hubOptions.buttonWiki.isSecondClick)
            return;
        Outside.Links.Open(WikiPage);
        AddUiSound(SoundArchieve.inst.uiTabSwitch);
    }

    public void OnClickedCommunity()
    {
        panelGeneralPopup.SetDetails(
            PanelGeneralPopup.State.OPTIONS, LM.Get("OPTIONS_COMMUNITY"), LM.Get("OPTIONS_COMMUNITY_DESC"), true,
            () =>
            {
                Outside.Links.Open(CommunityPage);
                BackToOptions();
            },
            LM.Get("UI_OKAY"), BackToOptions, LM.Get("UI_CANCEL"));
        GoTo(UiState.GENERAL_POPUP, SoundArchieve.inst.uiTabSwitch);
    }
}
