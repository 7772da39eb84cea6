using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine.Drawing;
using Engine.Sound;
using Engine.Storage;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Host;

/// <summary>Runs a game in a window of its own. All of it belongs to the main thread.</summary>
public static unsafe class Desktop
{
    public const int FAILED_START = 1;
    public const int NO_DISPLAY = 2;
    public const int FAILED_FRAMES = 3;

    private const int HIDDEN_FRAME_RATE = 30;

    /// <summary>In a row. The game then saves and ends: nobody can play it any more.</summary>
    private const int MOST_FAILED_FRAMES = 100;

    private static readonly WindowInput input = new();
    private static readonly FramePacer pacer = new();
    private static readonly DrawingPace drawingPace = new();

    private static SDL_Window* window;
    private static IFrameSurface surface;
    private static IGame game;
    private static Lifecycle lifecycle;
    private static Settings settings;
    private static bool isQuitting;
    private static bool isDrawing;

    /// <summary>The game says its last words, or has said them; only the window is still to close.</summary>
    internal static bool HasEnded { get; private set; }

    /// <summary>The window can be seen; false while it is minimised or hidden, or when there is none.</summary>
    public static bool IsShown { get; private set; }

    /// <summary>Opens the window and runs until the game ends. Returns the process's exit code.</summary>
    public static int Run(IGame newGame, string title, Settings newSettings)
    {
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"u8);
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        SDL_SetHint(SDL_HINT_APP_NAME, title);

        // KDE would switch off the whole desktop's effects for as long as the game runs, even minimised.
        SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0"u8);
        if (!OpenDisplay())
        {
            // A bare system that borrows another one's display lacks the way to it.
            bool lacksLibrary = OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY")?.Length > 0 && !NativeLibrary.TryLoad("libXext.so.6", out _);
            Console.Error.WriteLine(lacksLibrary
                ? $"{title} cannot reach the display: this system lacks libxext6."
                : $"{title} needs a display and found none ({SDL_GetError()}); on a machine without one, put xvfb-run -a before the command to start it on a virtual screen.");
            return NO_DISPLAY;
        }

        game = newGame;
        lifecycle = new Lifecycle(game);
        settings = newSettings;
        isQuitting = HasEnded = false;
        using var signals = new QuitSignals();
        try
        {
            if (OperatingSystem.IsLinux())
            {
                XSession.OutliveErrors();
                XClicks.Watch();
            }

            OpenWindow(title);
            Mixer.Open();
            SDL_AddEventWatch(&RedrawWhileResizing, 0);
            if (OperatingSystem.IsWindows())
                WindowsSession.Watch(window, End);
            else if (OperatingSystem.IsLinux())
                XSession.Watch(window, End);
            if (!Log.Guard(game.Start))
                return FAILED_START;
            pacer.Restart();
            int failed = 0;
            while (!isQuitting && !signals.IsWanted && failed < MOST_FAILED_FRAMES)
                failed = Log.Guard(RunFrame) ? 0 : failed + 1;
            End();
            return failed == 0 ? 0 : FAILED_FRAMES;
        }
        finally
        {
            bool isFree = Mixer.Close();
            surface?.Dispose();
            SDL_DestroyWindow(window);
            window = null;
            IsShown = false;
            if (isFree)
                SDL_Quit();
        }
    }

    /// <summary>Ends the game after this frame.</summary>
    public static void Quit() => isQuitting = true;

    /// <summary>Not during the game's last words: a lost X server ends the process at the next call, before they are said.</summary>
    public static void SetTitle(string title)
    {
        if (window != null && !HasEnded)
            SDL_SetWindowTitle(window, title);
    }

    /// <summary>Brings the window to the front, or marks it where the system forbids that.</summary>
    public static void BringToFront()
    {
        if (window == null)
            return;
        if ((SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0)
            SDL_RestoreWindow(window);
        SDL_ShowWindow(window);
        SDL_RaiseWindow(window);
        CallAttention();
    }

    /// <summary>Marks the window's entry in the task bar until the user looks at it.</summary>
    public static void CallAttention()
    {
        if (window != null)
            SDL_FlashWindow(window, SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);
    }

    public static void SetIcon(SKBitmap icon)
    {
        // Windows takes the icon out of the program's file, which has it in each size; this one it would shrink coarsely.
        if (window == null || OperatingSystem.IsWindows())
            return;
        using SKBitmap pixels = icon.Copy(SKColorType.Bgra8888);
        SDL_Surface* picture = SDL_CreateSurfaceFrom(pixels.Width, pixels.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(window, picture);
        SDL_DestroySurface(picture);
    }

    /// <summary>Waits until the user has read it. For what ends the program before anybody can play: a double click shows no terminal.</summary>
    public static void ShowError(string title, string text) =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, text, null);

    internal static bool OpenLink(string link) => SDL_OpenURL(link);

    internal static bool SetClipboard(string text) => SDL_SetClipboardText(text);

    private static bool OpenDisplay()
    {
        // Without OpenGL most systems show nothing under Wayland. The X server that most desktops run beside it takes any picture.
        if (SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO) && (SDL_GetCurrentVideoDriver() != "wayland" || SDL_GL_LoadLibrary((byte*)null)))
            return true;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);

        // Some set SDL_VIDEODRIVER to wayland for good, and then come with an X session.
        return Open("x11") || Open(null);

        static bool Open(string? driver) =>
            SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, driver, SDL_HintPriority.SDL_HINT_OVERRIDE) && SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    private static void OpenWindow(string title)
    {
        const SDL_WindowFlags FLAGS = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        (int width, int height) = WindowPlace.FirstSize();
        GraphicsSurface.Prepare();
        window = SDL_CreateWindow(title, width, height, FLAGS | SDL_WindowFlags.SDL_WINDOW_OPENGL);
        string reason = SDL_GetError() ?? "";
        IFrameSurface? graphics = window == null ? null : GraphicsSurface.TryCreate(window, settings.Get("window.always-opengl", false), out reason);
        if (graphics == null)
        {
            Log.Message("There is no graphics card to draw with (" + reason + "); drawing in memory.");
            SDL_DestroyWindow(window);

            // SDL would try its own ways to the graphics card and open the window anew for each.
            SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
            window = SDL_CreateWindow(title, width, height, FLAGS);
            if (window == null)
                throw new InvalidOperationException("No window can be opened: " + SDL_GetError());

            // Every frame has layers of its own.
            NativeHeap.ReturnLargeBlocks(2 << 20, 8 << 20);
        }
        else
        {
            // Graphics drivers take and free many small blocks in every frame.
            NativeHeap.ReturnLargeBlocks(256 << 10, 64 << 20);
        }

        surface = graphics ?? new MemorySurface(window);
        Pictures.DrawnInMemory = graphics == null;
        WindowPlace.Restore(window, settings);
        SDL_ShowWindow(window);
        SDL_SyncWindow(window);
        MeasureWindow();
    }

    /// <summary>The game's last words, once, however the end comes.</summary>
    private static void End()
    {
        if (HasEnded)
            return;
        HasEnded = isQuitting = true;
        Log.Guard(game.Quit);
        WindowPlace.Remember(window, settings);
        settings.Save();
    }

    private static void RunFrame()
    {
        int rate = IsShown ? Screen.TargetFrameRate : HIDDEN_FRAME_RATE;
        float delta = pacer.Wait(rate, IsShown && surface.FollowsDisplay ? DisplayRate() : 0f);
        Input.BeginFrame();
        SDL_Event e;
        while (SDL_PollEvent(&e))
            Handle(e);
        if (isQuitting)
            return;
        Advance(delta);
    }

    private static void Advance(float delta)
    {
        MeasureWindow();

        // Once minimised, as at many log-offs, it tells no place any more.
        if (IsShown && Clock.FrameCount % 60 == 0)
            WindowPlace.Remember(window, settings);
        if (lifecycle.Advance(IsShown, DateTime.UtcNow))
            delta = 1f / Screen.TargetFrameRate;
        Mixer.IsMuted = !IsShown;
        FrameLoop.Step(game, delta);
        bool hasFocus = (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS) != 0;
        if (IsShown && drawingPace.IsDue(hasFocus || Input.IsTouched, delta))
            Draw();

        // Beside somebody's work the system's own rule holds: a screen that nobody touches goes dark and locks.
        KeepScreenAwake(IsShown && drawingPace.IsWatched && Screen.SleepTimeout == Screen.NEVER_SLEEP);
    }

    private static void Handle(in SDL_Event e)
    {
        switch ((SDL_EventType)e.type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
            case SDL_EventType.SDL_EVENT_TERMINATING:
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                isQuitting = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                Mixer.SearchServer();
                break;
            case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED when !e.adevice.recording:
                Mixer.TakeNewDevice();
                break;
            default:
                input.Handle(e);
                break;
        }
    }

    private static void MeasureWindow()
    {
        // Some systems call a minimised window covered, not minimised.
        const SDL_WindowFlags UNSEEN = SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_OCCLUDED;
        IsShown = (SDL_GetWindowFlags(window) & UNSEEN) == 0;
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        if (!IsShown || width <= 0 || height <= 0)
            return;
        SKRectI view = Letterbox.Fit(width, height);
        Screen.Resize(view.Width, view.Height);
        input.SetView(view, width, height, SDL_GetWindowPixelDensity(window));
    }

    private static void Draw()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        if (width <= 0 || height <= 0)
            return;
        isDrawing = true;
        try
        {
            SKCanvas canvas = surface.Begin(width, height);
            var all = SKRectI.Create(width, height);
            SKRectI view = Letterbox.Fit(width, height);
            int clean = canvas.Save();
            if (view != all)
                game.DrawBars(canvas, all, view);
            canvas.RestoreToCount(clean);
            canvas.Save();
            canvas.Translate(view.Left, view.Top);
            canvas.ClipRect(SKRect.Create(view.Width, view.Height));
            try
            {
                game.Draw(canvas);
            }
            finally
            {
                canvas.RestoreToCount(clean);
            }
        }
        catch (Exception e)
        {
            Log.Error(e);
        }
        finally
        {
            isDrawing = false;
        }

        surface.Show();
        Pictures.Tidy();
    }

    private static float DisplayRate()
    {
        SDL_DisplayMode* mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
        return mode == null ? 0f : mode->refresh_rate;
    }

    private static void KeepScreenAwake(bool isAwake)
    {
        if (isAwake && SDL_ScreenSaverEnabled())
            SDL_DisableScreenSaver();
        else if (!isAwake && !SDL_ScreenSaverEnabled())
            SDL_EnableScreenSaver();
    }

    /// <summary>Some systems hold the main loop while the user drags the window's edge; the game goes on meanwhile.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool RedrawWhileResizing(nint data, SDL_Event* e)
    {
        const int LIVE_RESIZE = 1;
        if (e->type == (uint)SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && e->window.data1 == LIVE_RESIZE && !isDrawing)
        {
            Log.Guard(() => Advance(pacer.Wait(Screen.TargetFrameRate, 0f)));
            Input.BeginFrame();
        }

        return true;
    }
}
