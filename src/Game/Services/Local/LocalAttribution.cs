using Engine.Host;
using Newtonsoft.Json;

namespace Services;

/// <summary>Keeps the events for attribution in a file instead of sending them anywhere.</summary>
public sealed class LocalAttribution(string path) : IAttribution
{
    private const long MAX_SIZE = 1_000_000;

    private readonly Errands errands = new();

    public void Start(string service, string developerKey, string appId) =>
        Track(service, "start", new Dictionary<string, string> { ["app_id"] = appId });

    public void AskOrigin(string service, Action<string?> onAnswer) => FrameTasks.Post(() => onAnswer(null));

    public void Track(string service, string name, IReadOnlyDictionary<string, string> values)
    {
        string line = JsonConvert.SerializeObject(new { time = DateTime.UtcNow, service, name, values });
        errands.Run(
            () => GrowingFile.Append(path, line, MAX_SIZE),
            static () => { },
            static e => Log.Warning("An attribution event is lost: " + e.Message));
    }
}
