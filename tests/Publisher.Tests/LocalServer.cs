/*
 * Answers HTTP requests on a loopback port from two tables that tests fill through On and Lead.
 * The constructor starts the Serve loop, which runs in the background, notes each path and then
 * redirects, answers, returns 404 or leaves the request open. Dispose closes the listener, and
 * that ends the loop.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Publisher.Tests;

/// <summary>A web server on this machine that answers as a test wants it, or not at all.</summary>
internal sealed class LocalServer : IDisposable
{
    private readonly HttpListener listener = new();
    private readonly Dictionary<string, byte[]?> answers = [];
    private readonly Dictionary<string, string> moved = [];

    public LocalServer()
    {
        // Port 0 lets the system pick a free port, which HttpListener needs to know in advance.
        // The probe is closed at the end of the block, so the listener can take the port over.
        using (var probe = new TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            Address = $"http://127.0.0.1:{((IPEndPoint)probe.LocalEndpoint).Port}/";
        }

        listener.Prefixes.Add(Address);
        listener.Start();
        _ = Serve();
    }

    public string Address { get; }

    /// <summary>Paths in the order in which they were asked for.</summary>
    public List<string> Requests { get; } = [];

    /// <summary>The address of an answer; one without a body stays silent.</summary>
    public string On(string path, string? body) => On(path, body == null ? null : Encoding.UTF8.GetBytes(body));

    public string On(string path, byte[]? body)
    {
        // A null body is kept as an entry and means silence; a path without any entry gets 404. A
        // second call replaces the answer.
        answers[path] = body;
        return Address + path;
    }

    /// <summary>The address of a page that has moved.</summary>
    public string Lead(string path, string target)
    {
        moved[path] = target;
        return Address + path;
    }

    public void Dispose() => listener.Close();

    private async Task Serve()
    {
        while (listener.IsListening)
        {
            HttpListenerContext context;
            try
            {
                context = await listener.GetContextAsync();
            }
            catch (Exception e) when (e is HttpListenerException or ObjectDisposedException)
            {
                return;
            }

            // Drops the leading slash, and the query is not part of it: "/ads?user=me" becomes
            // "ads".
            string path = context.Request.Url!.AbsolutePath[1..];
            lock (Requests)
                Requests.Add(path);
            // Looked up first, so a redirection wins over an answer on the same path.
            if (moved.TryGetValue(path, out string? target))
            {
                context.Response.StatusCode = 302;
                context.Response.Headers["Location"] = target;
                context.Response.Close();
            }
            else if (!answers.TryGetValue(path, out byte[]? body))
            {
                context.Response.StatusCode = 404;
                context.Response.Close();
            }
            else if (body != null)
            {
                // A HEAD request is told the length too, but gets no body. With a null body this
                // branch is skipped and the response is never closed, so the client waits.
                context.Response.ContentLength64 = body.Length;
                try
                {
                    if (context.Request.HttpMethod != "HEAD")
                        await context.Response.OutputStream.WriteAsync(body);
                    context.Response.Close();
                }
                catch (HttpListenerException)
                {
                    // The client has heard enough.
                }
            }
        }
    }
}
