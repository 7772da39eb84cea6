namespace Engine.Host;

/// <summary>The program's log: standard error output, and whoever listens.</summary>
public static class Log
{
    /// <summary>Text, stack trace (may be empty) and kind of every line, on the thread that wrote it.</summary>
    public static event Action<string, string, LogKind>? Written;

    public static bool IsEnabled { get; set; } = true;

    public static void Message(string text) => Write(text, "", LogKind.Message);

    public static void Warning(string text) => Write(text, "", LogKind.Warning);

    public static void Error(string text) => Write(text, "", LogKind.Error);

    public static void Error(Exception e) =>
        Write(e.GetType().Name + ": " + e.Message, e.StackTrace ?? "", LogKind.Exception);

    /// <summary>Runs the action; an error is logged and goes no further.</summary>
    public static bool Guard(Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception e)
        {
            Error(e);
            return false;
        }
    }

    private static void Write(string text, string stack, LogKind kind)
    {
        if (!IsEnabled)
            return;
        Console.Error.WriteLine(stack.Length == 0 ? text : text + System.Environment.NewLine + stack);
        Written?.Invoke(text, stack, kind);
    }
}
