using System.Diagnostics;
using System.IO.Pipes;
using System.Security.Cryptography;
using System.Text;

namespace Engine.Host;

/// <summary>Keeps a second program off a data folder; the second one wakes the first instead.</summary>
public sealed class SingleInstance : IDisposable
{
    private const int ANSWER_TIME = 200;
    private const byte HERE = 1;

    // What Linux, macOS and Windows call a file that another program holds.
    private static readonly int[] locked = [11, 35, unchecked((int)0x80070020)];

    /// <summary>How long a program that is closing may take to let go of the folder.</summary>
    private static readonly TimeSpan patience = TimeSpan.FromSeconds(10);

    private readonly FileStream lockFile;
    private readonly CancellationTokenSource end = new();

    private SingleInstance(FileStream lockFile, string pipe, Action onSecondStart)
    {
        this.lockFile = lockFile;
        _ = Listen(pipe, onSecondStart, end.Token);
    }

    /// <summary>Null when another program holds the folder and has been told. Raises when the folder cannot be used.</summary>
    /// <param name="onSecondStart">Runs on the main thread when someone starts the program again.</param>
    public static SingleInstance? TryTake(string folder, Action onSecondStart)
    {
        string pipe = GetPipe(folder);
        var watch = Stopwatch.StartNew();
        while (true)
        {
            try
            {
                var file = new FileStream(Path.Combine(folder, "lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
                return new SingleInstance(file, pipe, onSecondStart);
            }
            catch (IOException e) when (locked.Contains(e.HResult) && watch.Elapsed < patience)
            {
                if (WakeOther(pipe))
                    return null;
            }
        }
    }

    /// <summary>To be called when the program begins to close: a second start then waits for the folder.</summary>
    public void StopAnswering() => end.Cancel();

    public void Dispose()
    {
        end.Cancel();
        lockFile.Dispose();
    }

    internal static string GetPipe(string folder) =>
        "instance-" + Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(Path.GetFullPath(folder))))[..16];

    private static bool WakeOther(string pipe)
    {
        try
        {
            using var other = new NamedPipeClientStream(".", pipe, PipeDirection.In, PipeOptions.Asynchronous);
            other.Connect(ANSWER_TIME);
            // The system still takes calls for a program that has just been killed, but that one says nothing.
            byte[] answer = [0];
            return other.ReadAsync(answer, 0, 1).Wait(ANSWER_TIME) && answer[0] == HERE;
        }
        catch (Exception)
        {
            // Whatever it is, the lock tells more than this.
            return false;
        }
    }

    private static void Answer(NamedPipeServerStream server)
    {
        try
        {
            server.WriteByte(HERE);
        }
        catch (IOException)
        {
            // Whoever called has gone, or will call again.
        }
    }

    private static async Task Listen(string pipe, Action onSecondStart, CancellationToken end)
    {
        try
        {
            while (true)
            {
                await using var server = new NamedPipeServerStream(pipe, PipeDirection.Out, 1, PipeTransmissionMode.Byte, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
                await server.WaitForConnectionAsync(end).ConfigureAwait(false);
                FrameTasks.Post(onSecondStart);
                Answer(server);
            }
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception e)
        {
            // No place for the pipe is no IOException everywhere, and nobody else would hear of it.
            Log.Warning("A second start will not find this window: " + e.Message);
        }
    }
}
