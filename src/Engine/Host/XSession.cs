using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine.Host;

/// <summary>
/// Keeps the X library from ending the process on the spot, as it does by itself after any error: one that the server
/// reports is logged, as when a window manager goes. Only a lost server ends it, right after the game: many Linux desktops
/// end theirs before its programs at log-off.
/// </summary>
internal static unsafe partial class XSession
{
    private const byte BAD_WINDOW = 3;
    private const byte BAD_DRAWABLE = 9;

    private static Action onEnd;
    private static nuint handle;

    /// <summary>Call before the window is made: where the X server can't reach a graphics card, asking for one is such an error.</summary>
    public static void OutliveErrors()
    {
        if (SDL_GetCurrentVideoDriver() == "x11")
            SetErrorHandler(&OutliveError);
    }

    public static void Watch(SDL_Window* window, Action newOnEnd)
    {
        if (SDL_GetCurrentVideoDriver() != "x11")
            return;
        onEnd = newOnEnd;
        handle = (nuint)SDL_GetNumberProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_X11_WINDOW_NUMBER, 0);
        SetLossHandler(&End);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int OutliveError(nint display, Error* error)
    {
        string report = $"The X server reports error {error->Code} of request {error->Request}.{error->Minor}.";
        bool isGone = error->Code is BAD_WINDOW or BAD_DRAWABLE;

        // Without a window yet, the graphics card was asked for in vain; the game draws in memory then. Later windows go
        // while they are still asked about: the frame around the game's, and at the end its own.
        if (handle == 0 || (isGone && (error->Resource != handle || Desktop.HasEnded)))
        {
            Log.Warning(report);
            return 0;
        }

        Log.Error(report);

        // Another program has destroyed the window. Nobody could reach the game any more.
        if (isGone)
            Desktop.Quit();
        return 0;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int End(nint display)
    {
        onEnd();
        return 0;
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XSetErrorHandler")]
    private static partial nint SetErrorHandler(delegate* unmanaged[Cdecl]<nint, Error*, int> handler);

    [LibraryImport("libX11.so.6", EntryPoint = "XSetIOErrorHandler")]
    private static partial nint SetLossHandler(delegate* unmanaged[Cdecl]<nint, int> handler);

    // The library's XErrorEvent.
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Error
    {
        private readonly int type;
        private readonly nint display;
        public readonly nuint Resource;
        private readonly nuint serial;
        public readonly byte Code;
        public readonly byte Request;
        public readonly byte Minor;
    }
}
