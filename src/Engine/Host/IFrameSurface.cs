using SkiaSharp;

namespace Engine.Host;

/// <summary>The window's picture: drawn on by the graphics card or in memory.</summary>
internal interface IFrameSurface : IDisposable
{
    /// <summary><see cref="Show"/> waits for the display's next refresh.</summary>
    bool FollowsDisplay { get; }

    /// <summary>A canvas over the whole window, in pixels.</summary>
    SKCanvas Begin(int width, int height);

    /// <summary>Shows what was drawn since <see cref="Begin"/>.</summary>
    void Show();
}
