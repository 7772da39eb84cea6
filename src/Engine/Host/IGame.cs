using SkiaSharp;

namespace Engine.Host;

/// <summary>
/// What the host runs. Each frame: <see cref="Step"/>, with <see cref="Input"/> filled, then the tasks of
/// <see cref="FrameTasks"/>, then <see cref="Draw"/>. An error in one call is logged and the next frame runs.
/// </summary>
public interface IGame
{
    /// <summary>Called once, before the first frame, when the window stands.</summary>
    void Start();

    void Step();

    /// <summary>
    /// Draws the frame. The canvas measures <see cref="Screen.Width"/> by <see cref="Screen.Height"/> pixels,
    /// 0, 0 in the upper left corner, y downwards, clipped to the view.
    /// </summary>
    void Draw(SKCanvas canvas);

    /// <summary>Draws what lies beside the view, in pixels of the window. Only called when something does.</summary>
    void DrawBars(SKCanvas canvas, SKRectI window, SKRectI view);

    /// <summary>The window was hidden or minimised, or came back. Work in another program is no reason.</summary>
    void Focus(bool focused);

    /// <summary>The computer went to sleep, and woke.</summary>
    void Pause(bool paused);

    /// <summary>The last call.</summary>
    void Quit();
}
