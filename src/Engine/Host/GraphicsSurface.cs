using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Host;

/// <summary>Draws with the graphics card through OpenGL.</summary>
internal sealed unsafe class GraphicsSurface : IFrameSurface
{
    private const uint RGBA8 = 0x8058;
    private const int STENCIL_BITS = 8;
    private const uint RENDERER = 0x1F01;

    /// <summary>OpenGL without a graphics card: two to three times slower than drawing in memory, with twice the memory.</summary>
    private static readonly string[] slowRenderers = ["llvmpipe", "softpipe", "swrast", "SwiftShader", "Software"];

    /// <summary>A busy screen shows about 30 MB of pictures; what was not seen for long goes.</summary>
    private const long TEXTURE_BYTES = 96L << 20;

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* context;
    private readonly GRContext graphics;
    private GRBackendRenderTarget? target;
    private SKSurface? surface;
    private int width, height;

    private GraphicsSurface(SDL_Window* window, SDL_GLContextState* context, GRContext graphics)
    {
        this.window = window;
        this.context = context;
        this.graphics = graphics;
    }

    /// <summary>Asks for what the window must have. Call before it is made.</summary>
    public static void Prepare()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, STENCIL_BITS);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
        if (OperatingSystem.IsMacOS())
        {
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 2);
        }
    }

    /// <summary>Null, with the reason, where there is no graphics card or its OpenGL is too old.</summary>
    /// <param name="takesSlow">Whether OpenGL will do that is worked out by the processor.</param>
    public static GraphicsSurface? TryCreate(SDL_Window* window, bool takesSlow, out string reason)
    {
        SDL_GLContextState* context = SDL_GL_CreateContext(window);
        if (context == null)
        {
            reason = SDL_GetError() ?? "";
            return null;
        }

        reason = GetRenderer();
        if (!takesSlow && Array.Exists(slowRenderers, reason.Contains))
        {
            SDL_GL_DestroyContext(context);
            return null;
        }

        // Skia finds the functions itself, but not under Wayland. Through SDL's loader it crashes under X11.
        using GRGlInterface? functions = GRGlInterface.Create() ?? GRGlInterface.Create(static name => SDL_GL_GetProcAddress(name));
        GRContext? graphics = functions == null ? null : GRContext.CreateGl(functions);
        if (graphics == null)
        {
            SDL_GL_DestroyContext(context);
            return null;
        }

        graphics.SetResourceCacheLimit(TEXTURE_BYTES);
        return new GraphicsSurface(window, context, graphics) { FollowsDisplay = SDL_GL_SetSwapInterval(1) };
    }

    public bool FollowsDisplay { get; private init; }

    public SKCanvas Begin(int newWidth, int newHeight)
    {
        if (surface == null || newWidth != width || newHeight != height)
        {
            surface?.Dispose();
            target?.Dispose();
            (width, height) = (newWidth, newHeight);
            target = new GRBackendRenderTarget(width, height, 0, STENCIL_BITS, new GRGlFramebufferInfo(0, RGBA8));
            surface = SKSurface.Create(graphics, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
                ?? throw new InvalidOperationException("The graphics card gives no surface to draw on.");
        }

        return surface.Canvas;
    }

    public void Show()
    {
        graphics.Flush();
        SDL_GL_SwapWindow(window);
    }

    private static string GetRenderer()
    {
        var getString = (delegate* unmanaged[Cdecl]<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
        return getString == null ? "" : Marshal.PtrToStringUTF8((nint)getString(RENDERER)) ?? "";
    }

    public void Dispose()
    {
        surface?.Dispose();
        target?.Dispose();
        graphics.Dispose();
        SDL_GL_DestroyContext(context);
    }
}
