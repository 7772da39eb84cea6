using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Host;

/// <summary>Draws in memory, for machines without OpenGL.</summary>
internal sealed unsafe class MemorySurface(SDL_Window* window) : IFrameSurface
{
    private readonly SDL_Window* window = window;
    private SKBitmap? bitmap;
    private SKCanvas? canvas;

    public bool FollowsDisplay => false;

    public SKCanvas Begin(int width, int height)
    {
        if (bitmap == null || canvas == null || bitmap.Width != width || bitmap.Height != height)
        {
            canvas?.Dispose();
            bitmap?.Dispose();
            bitmap = new SKBitmap(width, height, SKColorType.Bgra8888, SKAlphaType.Premul);
            canvas = new SKCanvas(bitmap);
        }

        return canvas;
    }

    public void Show()
    {
        SDL_Surface* screen = SDL_GetWindowSurface(window);
        if (screen == null || bitmap == null)
            return;
        SDL_Surface* drawn = SDL_CreateSurfaceFrom(bitmap.Width, bitmap.Height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888, bitmap.GetPixels(), bitmap.RowBytes);
        SDL_BlitSurface(drawn, null, screen, null);
        SDL_DestroySurface(drawn);
        SDL_UpdateWindowSurface(window);
    }

    public void Dispose()
    {
        canvas?.Dispose();
        bitmap?.Dispose();
    }
}
