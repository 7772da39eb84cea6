using Engine.Drawing;
using Engine.Host;
using Engine.Scene;
using SkiaSharp;

namespace Core;

/// <summary>All layers of a full-screen picture as one image, put together in the background for the view's size.</summary>
internal sealed class LayeredPicture : Node
{
    // The art is drawn for this canvas, with spare ground around it.
    private const float WIDTH = 820;
    private const float HEIGHT = 1458;

    private readonly Picture[] layers;
    private Task<SKImage>? image;
    private SKImage? shown;
    private int width, height;

    public LayeredPicture(string file) : base(file) =>
        layers = [.. Pictures.Names.Where(name => name.StartsWith(file + "#", StringComparison.Ordinal)).Select(Pictures.Get)];

    /// <summary>Makes the picture at once, so that it is there when the node is first drawn.</summary>
    public void Prepare()
    {
        (width, height) = (Screen.Width, Screen.Height);
        shown = Compose(width, height);
    }

    protected override bool Draws => true;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (width != Screen.Width || height != Screen.Height)
        {
            (width, height) = (Screen.Width, Screen.Height);
            image = Task.Run(() => Compose(width, height));
        }

        if (image is { IsCompletedSuccessfully: true })
            shown = image.Result;
        if (shown != null)
            canvas.DrawImage(shown, SKRect.Create(-WIDTH / 2, -Screen.CanvasHeight / 2, WIDTH, Screen.CanvasHeight), SKSamplingOptions.Default);
    }

    private SKImage Compose(int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        float scale = width / WIDTH;
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(0, (height / scale - HEIGHT) / 2);
        foreach (Picture layer in layers)
            layer.DrawOnce(surface.Canvas);
        return surface.Snapshot();
    }
}
