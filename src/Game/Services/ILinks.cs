namespace Services;

/// <summary>Opens pages and letters in the programs that the player uses for them.</summary>
public interface ILinks
{
    /// <summary>Opens an absolute http or https address; anything else is refused with false.</summary>
    bool Open(string address);

    /// <summary>Opens a new letter in the player's mail program.</summary>
    bool Mail(string to, string subject, string body);
}
