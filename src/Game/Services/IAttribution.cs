namespace Services;

/// <summary>Takes the events for attribution and analytics. Nothing is ever read back.</summary>
public interface IAttribution
{
    /// <param name="service">The receiving service, such as "adjust".</param>
    /// <param name="name">The event's name or token.</param>
    void Track(string service, string name, IReadOnlyDictionary<string, string> values);
}
