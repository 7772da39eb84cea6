using Engine.Host;

namespace Services;

/// <summary>Hands links to the system, which opens them in the user's own programs.</summary>
public sealed class SystemLinks : ILinks
{
    public bool Open(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp))
            return Device.OpenLink(uri);
        Log.Warning("This is no web address: " + address);
        return false;
    }

    public bool Mail(string to, string subject, string body) =>
        Device.OpenLink(new Uri("mailto:" + Uri.EscapeDataString(to).Replace("%40", "@") + "?subject=" + Uri.EscapeDataString(subject) + "&body=" + Uri.EscapeDataString(body)));
}
