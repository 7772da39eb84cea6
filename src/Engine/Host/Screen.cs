namespace Engine.Host;

/// <summary>The view that the game draws into: the window without the bars at its sides.</summary>
public static class Screen
{
    /// <summary>Width of the interface's canvas in its own units, whatever the window's size.</summary>
    public const float CANVAS_WIDTH = 820f;

    public const int NEVER_SLEEP = -1;

    /// <summary>Size in real pixels of the display.</summary>
    public static int Width { get; private set; } = 820;

    public static int Height { get; private set; } = 1458;

    /// <summary>Width over height, between 1:2 and 9:16.</summary>
    public static float Aspect => (float)Width / Height;

    public static float CanvasHeight => CANVAS_WIDTH * Height / Width;

    /// <summary>Pixels to one unit of the interface's canvas.</summary>
    public static float Scale => Width / CANVAS_WIDTH;

    /// <summary>Frames a second that the host aims at: 30 or 60.</summary>
    public static int TargetFrameRate { get; set; } = 60;

    /// <summary>Seconds without input until the display may sleep, or <see cref="NEVER_SLEEP"/>.</summary>
    public static int SleepTimeout { get; set; } = 60;

    /// <summary>Sets the view's size. The host calls it; so does whoever draws without a window.</summary>
    public static void Resize(int width, int height)
    {
        Width = width;
        Height = height;
    }
}
