namespace Core;

public readonly record struct ScreenRes(int width, int height)
{
    public float AspectRatio() => (float)width / height;
}
