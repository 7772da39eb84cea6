namespace com.Qyx.Wexa;

/// <summary>
/// Every request of the library. Only https leaves this machine, and only the settings name servers on it; what does not
/// answer in time, or answers with more than was asked for, counts as failed.
/// </summary>
public static class Web
{
    public const int MOST_TEXT = 1 << 20;
    public const int MOST_PICTURE = 4 << 20;

    private const int MOST_REDIRECTS = 5;

    /// <summary>Until a request is given up.</summary>
    public static TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(20);

    /// <summary>For a question whose answer a frame may wait for.</summary>
    public static TimeSpan FramePatience { get; set; } = TimeSpan.FromSeconds(2);

    private static readonly HttpClient client = new(new SocketsHttpHandler { AllowAutoRedirect = false }) { Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>An empty address makes no request.</summary>
    public static async Task<WebAnswer> Get(string address, int mostBytes = MOST_TEXT)
    {
        if (address.Length == 0)
            return WebAnswer.Failed("There is no address.");
        using var patience = new CancellationTokenSource(Patience);
        try
        {
            using HttpResponseMessage response = await Send(HttpMethod.Get, address, patience.Token).ConfigureAwait(false);
            response.EnsureSuccessStatusCode();
            return new WebAnswer(await Read(response.Content, mostBytes, patience.Token).ConfigureAwait(false));
        }
        catch (Exception e) when (IsFailure(e))
        {
            string reason = e is OperationCanceledException ? "No answer in time." : e.Message;
            // What follows the path may tell of the player.
            Log.Warning("Nothing came from " + address.Split('?')[0] + ": " + reason);
            return WebAnswer.Failed(reason);
        }
    }

    /// <summary>Whether an address has anything to give.</summary>
    public static async Task<bool> Exists(string address)
    {
        using var patience = new CancellationTokenSource(FramePatience);
        try
        {
            using HttpResponseMessage response = await Send(HttpMethod.Head, address, patience.Token).ConfigureAwait(false);
            return response.IsSuccessStatusCode && response.Content.Headers.ContentLength > 0;
        }
        catch (Exception e) when (IsFailure(e))
        {
            return false;
        }
    }

    /// <summary>What a downloaded text names may only be opened when it is an absolute web address.</summary>
    public static Uri? FindLink(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out Uri? link) && (link.Scheme == Uri.UriSchemeHttps || link.Scheme == Uri.UriSchemeHttp) ? link : null;

    // Each step of a redirection is held to the same rule.
    private static async Task<HttpResponseMessage> Send(HttpMethod method, string address, CancellationToken patience)
    {
        Uri? link = FindLink(address);
        Uri[] own = Library.FindOwnAddresses();
        for (int i = 0; i <= MOST_REDIRECTS; i++)
        {
            if (link == null || !(link.IsLoopback ? Array.Exists(own, named => named.IsBaseOf(link)) : link.Scheme == Uri.UriSchemeHttps))
                throw new InvalidOperationException("Only https addresses are asked, and those on this machine that the settings name.");
            HttpResponseMessage response = await client.SendAsync(new HttpRequestMessage(method, link), HttpCompletionOption.ResponseHeadersRead, patience).ConfigureAwait(false);
            if (response.Headers.Location is not { } next || (int)response.StatusCode is < 300 or >= 400)
                return response;
            response.Dispose();
            link = FindLink(new Uri(link, next).AbsoluteUri);
        }

        throw new HttpRequestException("The address leads on and on.");
    }

    // Some addresses turn out to be none only when they are asked or led to.
    private static bool IsFailure(Exception e) =>
        e is HttpRequestException or IOException or InvalidOperationException or OperationCanceledException or UriFormatException;

    private static async Task<byte[]> Read(HttpContent content, int mostBytes, CancellationToken patience)
    {
        using Stream stream = await content.ReadAsStreamAsync(patience).ConfigureAwait(false);
        using var body = new MemoryStream();
        byte[] part = new byte[16384];
        int count;
        while ((count = await stream.ReadAsync(part, patience).ConfigureAwait(false)) > 0)
        {
            if (body.Length + count > mostBytes)
                throw new IOException("The answer is too long.");
            body.Write(part, 0, count);
        }

        return body.ToArray();
    }
}
