namespace Services;

/// <summary>An achievement as the platform's game service knows it.</summary>
public sealed record PlatformAchievement(string id, double percentCompleted, bool completed);
