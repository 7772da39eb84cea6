using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine.Host;

/// <summary>
/// Lets each click count once under X. A press is reported twice, by the mouse and by the pointer that it moves, and SDL
/// skips what it knows already. Under a window manager the pointer's report is late: a click that takes no time, as other
/// programs make them, is over by then, and SDL would take it for a second one.
/// </summary>
internal static unsafe class XClicks
{
    private const int GENERIC_EVENT = 35;
    private const int PRESS = 4;
    private const int RELEASE = 5;

    // When the mouse last reported one.
    private static nuint pressTime;
    private static nuint releaseTime;

    public static void Watch()
    {
        if (SDL_GetCurrentVideoDriver() == "x11")
            SDL_SetX11EventHook(&IsNew, 0);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool IsNew(nint data, nint e)
    {
        var report = (Report*)e;
        if (report->Type != GENERIC_EVENT || report->Kind is not (PRESS or RELEASE))
            return true;
        Button* button = report->Button;
        bool isPress = report->Kind == PRESS;
        ref nuint time = ref (isPress ? ref pressTime : ref releaseTime);
        if (button->Device == button->Source)
        {
            // Before the window has the focus, SDL listens to the pointer only.
            time = SDL_GetKeyboardFocus() != null && SDL_GetMouseFocus() != null ? button->Time : 0;
            return true;
        }

        bool isNew = time == 0 || (int)(button->Time - time) > 0;

        // A quick click that brings the focus is over for the mouse before the pointer reports its press: its release counts, too.
        if (isNew && isPress)
            releaseTime = 0;
        return isNew;
    }

    // The X library's XGenericEventCookie.
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Report
    {
        public readonly int Type;
        private readonly nuint serial;
        private readonly int isSent;
        private readonly nint display;
        private readonly int extension;
        public readonly int Kind;
        private readonly uint cookie;
        public readonly Button* Button;
    }

    // Its XIDeviceEvent.
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Button
    {
        private readonly int type;
        private readonly nuint serial;
        private readonly int isSent;
        private readonly nint display;
        private readonly int extension;
        private readonly int kind;
        public readonly nuint Time;
        public readonly int Device;
        public readonly int Source;
    }
}
