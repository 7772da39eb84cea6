using System.Diagnostics;
using System.IO.Pipes;
using Engine.Host;

namespace Engine.Tests.Host;

public sealed class SingleInstanceTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("instance").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void ASecondProgramLeavesTheFolderToTheFirst()
    {
        SingleInstance first = SingleInstance.TryTake(folder, () => { })!;
        Assert.Null(SingleInstance.TryTake(folder, () => { }));
        first.Dispose();
        SingleInstance.TryTake(folder, () => { })!.Dispose();
    }

    /// <summary>For a moment a killed program still holds the folder, and the system still takes calls for it.</summary>
    [Fact]
    public async Task AStartRightAfterACrashWaitsForTheFolder()
    {
        var killed = new FileStream(Path.Combine(folder, "lock"), FileMode.Create, FileAccess.ReadWrite, FileShare.None);
        var calls = new NamedPipeServerStream(SingleInstance.GetPipe(folder));
        Task<SingleInstance?> start = Task.Run(() => SingleInstance.TryTake(folder, () => { }));
        await Task.Delay(500);
        calls.Dispose();
        killed.Dispose();
        using SingleInstance? started = await start;
        Assert.NotNull(started);
    }

    [Fact]
    public void AFolderThatCannotBeUsedIsRefusedAtOnce()
    {
        long start = Stopwatch.GetTimestamp();
        Assert.ThrowsAny<IOException>(() => SingleInstance.TryTake(Path.Combine(folder, "none"), () => { }));
        Assert.InRange(Stopwatch.GetElapsedTime(start).TotalSeconds, 0, 3);
    }
}
