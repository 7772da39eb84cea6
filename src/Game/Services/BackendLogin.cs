namespace Services;

/// <summary>The backend's answer to a login.</summary>
public sealed record BackendLogin(string PlayFabId, bool NewlyCreated);
