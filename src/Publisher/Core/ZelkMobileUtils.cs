namespace com.Qyx.Wexa;

public static class ZelkMobileUtils
{
    /// <summary>Shows a web page in the user's browser. Whatever is no web address is left alone.</summary>
    public static void OpenURL(string? url)
    {
        if (Web.FindLink(url ?? "") is { } link)
            Library.OpenLink(link);
    }

    /// <summary>Fetches a text, or else takes the built-in one; the callback gets an empty text when there is neither.</summary>
    public static IEnumerator AsyncGetDataFromUrl(string url, string? textAssetDefault, Action<string>? callback)
    {
        string text = "";
        if (url.Length > 0)
        {
            Task<WebAnswer> request = Web.Get(url);
            yield return Wait.For(request);
            text = request.Result.Text;
        }

        if (text.Length == 0)
            text = textAssetDefault ?? "";
        callback?.Invoke(text);
    }
}
