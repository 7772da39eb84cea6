namespace Tests;

/// <summary>Keeps the letters that would be written and the pages that would open.</summary>
internal sealed class FakeLinks : ILinks
{
    public readonly List<(string To, string Subject, string Body)> sent = [];
    public readonly List<string> opened = [];

    public bool Open(string address)
    {
        opened.Add(address);
        return true;
    }

    public bool Mail(string to, string subject, string body)
    {
        sent.Add((to, subject, body));
        return true;
    }
}
