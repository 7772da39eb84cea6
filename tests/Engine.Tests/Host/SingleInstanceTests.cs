using System.Diagnostics;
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

    [Fact]
    public void AFolderThatCannotBeUsedIsRefusedAtOnce()
    {
        long start = Stopwatch.GetTimestamp();
        Assert.ThrowsAny<IOException>(() => SingleInstance.TryTake(Path.Combine(folder, "none"), () => { }));
        Assert.InRange(Stopwatch.GetElapsedTime(start).TotalSeconds, 0, 3);
    }
}
