using Engine.Host;

namespace Core;

public readonly record struct ScreenRes(int width, int height)
{
    public static ScreenRes GetCurrentRes() => new(Screen.Width, Screen.Height);

    public float AspectRatio() => (float)width / height;
}
