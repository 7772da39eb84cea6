namespace com.Qyx.Wexa;

internal static class Pick
{
    /// <summary>Any entry, or none of an empty list.</summary>
    public static T? Any<T>(T?[]? entries) where T : class => entries?.Length > 0 ? entries[Random.Shared.Next(entries.Length)] : null;
}
