using System.Collections;
using Engine.Host;

namespace Engine.Tests.Host;

public class FrameTasksTests
{
    [Fact]
    public void An_error_ends_its_own_task_only()
    {
        FrameTask failing = FrameTasks.Run(Steps(Wait.Until(() => throw new InvalidOperationException("A condition fails."))));
        FrameTask other = FrameTasks.Run(Steps(null));
        FrameTask last = FrameTasks.Run(Steps(failing));

        FrameTasks.Resume();
        Assert.Equal((true, true, true), (failing.IsDone, other.IsDone, last.IsDone));
    }

    private static IEnumerator Steps(object? wait)
    {
        yield return wait;
    }
}
