using System.Globalization;

namespace Engine.Host;

/// <summary>
/// The program's log: standard error output, a file when one is open, and whoever listens. An error that comes
/// again and again is written the first, tenth, hundredth... time only.
/// </summary>
public static class Log
{
    private const long MAX_FILE_SIZE = 4_000_000;
    private const int MAX_KNOWN_ERRORS = 500;

    private static readonly Lock gate = new();
    private static readonly Dictionary<string, int> errorCounts = [];
    private static string path = "";
    private static StreamWriter? file;

    /// <summary>Text, stack trace (may be empty) and kind of every line, on the thread that wrote it.</summary>
    public static event Action<string, string, LogKind>? Written;

    public static bool IsEnabled { get; set; } = true;

    /// <summary>Also writes to a file from now on; the file of the run before stays beside it.</summary>
    public static void Open(string filePath)
    {
        lock (gate)
        {
            path = filePath;
            StartFile();
        }
    }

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
        lock (gate)
        {
            int count = kind is LogKind.Message or LogKind.Warning ? 1 : Count(text + stack);
            if (IsPowerOfTen(count))
            {
                string prefix = kind switch
                {
                    LogKind.Message => "",
                    LogKind.Warning => "warning: ",
                    _ => "error: "
                };
                string times = count == 1 ? "" : $" ({count} times)";
                WriteLine(prefix + text + times + (stack.Length == 0 ? "" : Environment.NewLine + stack));
            }
        }

        Written?.Invoke(text, stack, kind);
    }

    private static int Count(string error)
    {
        if (errorCounts.Count > MAX_KNOWN_ERRORS)
            errorCounts.Clear();
        return errorCounts[error] = errorCounts.GetValueOrDefault(error) + 1;
    }

    private static bool IsPowerOfTen(int n)
    {
        while (n % 10 == 0)
            n /= 10;
        return n == 1;
    }

    private static void WriteLine(string line)
    {
        line = DateTime.Now.ToString("HH:mm:ss ", CultureInfo.InvariantCulture) + line;
        try
        {
            Console.Error.WriteLine(line);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The terminal was closed, or there was none from the start.
        }

        try
        {
            file?.WriteLine(line);
            if (file?.BaseStream.Length > MAX_FILE_SIZE)
                StartFile();
        }
        catch (IOException)
        {
            // A full disk must not stop the game. The writer keeps the first lines that found no room, and tries them again with each new one.
        }
    }

    private static void StartFile()
    {
        try
        {
            file?.Dispose();
            file = null;
            if (File.Exists(path))
                File.Move(path, Path.ChangeExtension(path, ".old.txt"), overwrite: true);
            file = new StreamWriter(path) { AutoFlush = true };
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            WriteLine("warning: no log file: " + e.Message);
        }
    }
}
