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

    void Focus(bool focused);

    void Pause(bool paused);

    void Quit();
}
