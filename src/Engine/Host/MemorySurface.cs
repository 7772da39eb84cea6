using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Host;

/// <summary>Draws in memory, for machines without OpenGL.</summary>
internal sealed unsafe class MemorySurface(SDL_Window* window) : IFrameSurface
{
    private readonly SDL_Window* window = window;
    private readonly MemoryFrame frame = new();

    public bool FollowsDisplay => false;

    public SKCanvas Begin(int width, int height) => frame.Begin(width, height);

    public void Show()
    {
        frame.End();
        SDL_Surface* screen = SDL_GetWindowSurface(window);
        if (screen == null)
        {
            Log.Error("Nothing can be shown (" + SDL_GetError() + "). Under Wayland that takes OpenGL, which libegl1 brings.");
            return;
        }

        // On a screen of 30 bits SDL would take it for one of high brightness, and draw everything grey.
        SDL_SetSurfaceColorspace(screen, SDL_Colorspace.SDL_COLORSPACE_SRGB);
        SKBitmap pixels = frame.Pixels;
        SDL_Surface* drawn = SDL_CreateSurfaceFrom(pixels.Width, pixels.Height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888, pixels.GetPixels(), pixels.RowBytes);
        SDL_BlitSurface(drawn, null, screen, null);
        SDL_DestroySurface(drawn);
        SDL_UpdateWindowSurface(window);
    }

    public void Dispose() => frame.Dispose();
}
