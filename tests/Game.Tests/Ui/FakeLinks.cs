namespace Tests;

/// <summary>Keeps the letters that would be written.</summary>
internal sealed class FakeLinks : ILinks
{
    public readonly List<(string To, string Subject, string Body)> sent = [];

    public bool Open(string address) => true;

    public bool Mail(string to, string subject, string body)
    {
        sent.Add((to, subject, body));
        return true;
    }
}
