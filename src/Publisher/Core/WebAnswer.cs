using System.Text;

namespace com.Qyx.Wexa;

/// <summary>What a request brought: a body, or the reason why there is none.</summary>
public sealed record WebAnswer(byte[] Body, string Error = "")
{
    public bool IsGood => Error.Length == 0;

    public string Text => Encoding.UTF8.GetString(Body);

    internal static WebAnswer Failed(string error) => new([], error);
}
