namespace Services;

/// <summary>Takes the events for attribution and analytics. Nothing is ever read back.</summary>
public interface IAttribution
{
    /// <summary>Opens a service that wants to know who sends to it.</summary>
    void Start(string service, string developerKey, string appId);

    /// <summary>Asks the service where the player came from. Null when it cannot tell.</summary>
    void AskOrigin(string service, Action<string?> onAnswer);

    /// <param name="service">The receiving service, such as "adjust".</param>
    /// <param name="name">The event's name or token.</param>
    void Track(string service, string name, IReadOnlyDictionary<string, string> values);
}
