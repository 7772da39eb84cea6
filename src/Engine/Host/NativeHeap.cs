using System.Runtime.InteropServices;

namespace Engine.Host;

/// <summary>How the C library keeps memory that was freed.</summary>
internal static partial class NativeHeap
{
    // From Linux's malloc.h.
    private const int TRIM_THRESHOLD = -1;
    private const int MMAP_THRESHOLD = -3;

    /// <summary>
    /// Gives the memory of pictures back to the system as soon as they are freed. By itself Linux's C library learns to
    /// keep blocks of that size, for every thread apart: hundreds of MB in a large window.
    /// </summary>
    /// <param name="size">From how many bytes on. What every frame takes and frees has to be smaller: to get it anew each time would slow it down.</param>
    /// <param name="spare">How much of the smaller blocks may stay free; a frame's worth at least.</param>
    public static void ReturnLargeBlocks(int size, int spare)
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            _ = SetOption(MMAP_THRESHOLD, size);
            _ = SetOption(TRIM_THRESHOLD, spare);
        }
        catch (EntryPointNotFoundException)
        {
            // Other C libraries have neither the option nor the habit.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
