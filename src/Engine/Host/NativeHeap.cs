using System.Runtime.InteropServices;

namespace Engine.Host;

/// <summary>How the C library keeps memory that was freed.</summary>
internal static partial class NativeHeap
{
    // From Linux's malloc.h.
    private const int TRIM_THRESHOLD = -1;
    private const int MMAP_THRESHOLD = -3;

    // Drawing a frame takes and frees smaller blocks, a few at once; to get those anew each time would slow it down.
    private const int LARGE = 2 << 20;

    /// <summary>
    /// Gives the memory of large pictures back to the system as soon as they are freed. By itself Linux's C library
    /// learns to keep blocks of that size, for every thread apart: hundreds of MB in a large window.
    /// </summary>
    public static void ReturnLargeBlocks()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            _ = SetOption(MMAP_THRESHOLD, LARGE);
            _ = SetOption(TRIM_THRESHOLD, 4 * LARGE);
        }
        catch (EntryPointNotFoundException)
        {
            // Other C libraries have neither the option nor the habit.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
