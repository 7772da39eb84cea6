using Engine.Storage;
using SDL;
using static SDL.SDL3;

namespace Engine.Host;

/// <summary>Place and size of the window: those of the last run, or as tall as the screen comfortably allows.</summary>
internal static unsafe class WindowPlace
{
    private const float COMFORTABLE = 0.9f;
    private const int TITLE_BAR = 40;
    private const int SMALLEST_WIDTH = 270;

    public static (int Width, int Height) FirstSize() => ComfortableSize(SDL_GetPrimaryDisplay());

    private static (int Width, int Height) ComfortableSize(SDL_DisplayID screen)
    {
        SDL_Rect area;
        SDL_GetDisplayUsableBounds(screen, &area);
        int height = Math.Max((int)(SMALLEST_WIDTH / Letterbox.WIDEST), (int)(area.h * COMFORTABLE) - TITLE_BAR);
        return ((int)(height * Letterbox.WIDEST), height);
    }

    public static void Restore(SDL_Window* window, Settings settings)
    {
        SDL_SetWindowMinimumSize(window, SMALLEST_WIDTH, (int)(SMALLEST_WIDTH / Letterbox.WIDEST));
        RestorePlace(window, settings);
        if (settings.Get("window.maximized", false))
            SDL_MaximizeWindow(window);
    }

    private static void RestorePlace(SDL_Window* window, Settings settings)
    {
        SDL_Rect saved = SavedPlace(settings);
        if (saved.w < SMALLEST_WIDTH || saved.h < SMALLEST_WIDTH)
            return;

        // The screen it stood on may be gone or smaller by now. The title bar lies above the saved place, which under
        // Wayland is always the corner of the screen.
        SDL_Rect area;
        SDL_DisplayID screen = SDL_GetDisplayForRect(&saved);
        SDL_GetDisplayUsableBounds(screen, &area);
        bool isCut = saved.y <= area.y || saved.y + saved.h > area.y + area.h;
        if (saved.w > area.w || (isCut && saved.h > area.h - TITLE_BAR))
        {
            // Wayland may show it on the first screen all the same.
            (int width, int height) = ComfortableSize(screen);
            (int firstWidth, int firstHeight) = FirstSize();
            SDL_SetWindowSize(window, Math.Min(width, firstWidth), Math.Min(height, firstHeight));
            int middle = SDL_WINDOWPOS_CENTERED_DISPLAY(screen);
            SDL_SetWindowPosition(window, middle, middle);
            return;
        }

        saved.x = Math.Clamp(saved.x, area.x, area.x + area.w - saved.w);
        if (isCut)
            saved.y = Math.Clamp(saved.y, area.y + TITLE_BAR, area.y + area.h - saved.h);
        SDL_SetWindowSize(window, saved.w, saved.h);
        SDL_SetWindowPosition(window, saved.x, saved.y);
    }

    public static void Remember(SDL_Window* window, Settings settings)
    {
        SDL_WindowFlags flags = SDL_GetWindowFlags(window);
        if ((flags & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_FULLSCREEN)) != 0)
            return;
        bool isMaximized = (flags & SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) != 0;
        settings.Set("window.maximized", isMaximized);
        SDL_Rect place = SavedPlace(settings);
        if (!isMaximized)
        {
            SDL_GetWindowPosition(window, &place.x, &place.y);
            SDL_GetWindowSize(window, &place.w, &place.h);
        }
        else if (SDL_GetDisplayForWindow(window) is var screen && screen != SDL_GetDisplayForRect(&place))
        {
            // It came to this screen maximised, or was maximised before its place there was remembered.
            SDL_Rect area;
            SDL_GetDisplayBounds(screen, &area);
            place.x = area.x + ((area.w - place.w) / 2);
            place.y = area.y + ((area.h - place.h) / 2);
        }

        settings.Set("window.x", place.x);
        settings.Set("window.y", place.y);
        settings.Set("window.width", place.w);
        settings.Set("window.height", place.h);
    }

    private static SDL_Rect SavedPlace(Settings settings) => new()
    {
        x = settings.Get("window.x", 0),
        y = settings.Get("window.y", 0),
        w = settings.Get("window.width", 0),
        h = settings.Get("window.height", 0)
    };
}
