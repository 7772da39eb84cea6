namespace Services;

/// <summary>What the rewarded video service tells with its events.</summary>
public sealed record VideoEvent(string message, string tag, string adType);
