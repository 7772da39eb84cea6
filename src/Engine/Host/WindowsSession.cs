using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Versioning;
using SDL;
using static SDL.SDL3;

namespace Engine.Host;

/// <summary>At log-off and shutdown Windows ends the process right after this message, so the game must end within it.</summary>
[SupportedOSPlatform("windows")]
internal static unsafe partial class WindowsSession
{
    private const uint WM_ENDSESSION = 0x0016;

    private static Action onEnd;

    public static void Watch(SDL_Window* window, Action newOnEnd)
    {
        onEnd = newOnEnd;
        nint handle = SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_WIN32_HWND_POINTER, 0);
        SetWindowSubclass(handle, &Handle, 1, 0);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvStdcall)])]
    private static nint Handle(nint window, uint message, nint wordValue, nint longValue, nuint id, nuint data)
    {
        if (message == WM_ENDSESSION && wordValue != 0)
            onEnd();
        return DefSubclassProc(window, message, wordValue, longValue);
    }

    [LibraryImport("comctl32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool SetWindowSubclass(nint window, delegate* unmanaged[Stdcall]<nint, uint, nint, nint, nuint, nuint, nint> handler, nuint id, nuint data);

    [LibraryImport("comctl32")]
    private static partial nint DefSubclassProc(nint window, uint message, nint wordValue, nint longValue);
}
