namespace Services;

/// <summary>Why the backend refused a request.</summary>
public sealed record BackendError(int Code, string Message);
