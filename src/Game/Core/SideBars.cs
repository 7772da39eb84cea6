using Engine.Drawing;
using Engine.Widgets;
using SkiaSharp;

namespace Core;

/// <summary>The kitchen dresser beside a window that is wider than the game, and boards above and below a narrow one.</summary>
public sealed class SideBars
{
    private const float DRESSER_WIDTH = 300;
    private const float HEIGHT = 1458;
    private const float WIDTH = 820;
    private const float POST_EDGE = 31;
    private const float BOARD_HEIGHT = 80;
    private const float ROUND = 30; // what a board's rounded ends need outside the window

    private static readonly Color wood = Color.FromHex("7A4440");

    private readonly Picture[] dressers = [Pictures.Get("places/bars#dresser"), Pictures.Get("places/bars-neighbour#dresser")];
    private readonly Picture cat = Pictures.Get("places/bars-neighbour#cat");
    private readonly Picture books = Pictures.Get("places/bars-neighbour#books");
    private readonly Picture post = Pictures.Get("places/bars-post#post");
    private SKImage? image;
    private SKRectI madeFor;

    public void Draw(SKCanvas canvas, SKRectI window, SKRectI view)
    {
        if (image == null || window != madeFor)
        {
            madeFor = window;
            image?.Dispose();
            image = Compose(window, view);
        }

        canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
    }

    private SKImage Compose(SKRectI window, SKRectI view)
    {
        using var surface = SKSurface.Create(new SKImageInfo(window.Width, window.Height));
        if (view.Left > 0)
            DrawDressers(surface.Canvas, window.Height / HEIGHT, window, view);
        else
            DrawBoards(surface.Canvas, window.Width / WIDTH, view);
        return surface.Snapshot();
    }

    /// <summary>From the game's edges outwards, so that a wider window only shows more. Each side begins with another dresser; the cat sits right beside the game.</summary>
    private void DrawDressers(SKCanvas canvas, float scale, SKRectI window, SKRectI view)
    {
        canvas.Scale(scale);
        (float left, float right, float end) = (view.Left / scale, view.Right / scale, window.Width / scale);
        for (int i = 0; left - i * DRESSER_WIDTH > 0; i++)
            DrawDresser(canvas, i % 2, left - (i + 1) * DRESSER_WIDTH, books);
        for (int i = 0; right + i * DRESSER_WIDTH < end; i++)
            DrawDresser(canvas, (i + 1) % 2, right + i * DRESSER_WIDTH, i == 0 ? cat : books);
        DrawAt(canvas, post, left - POST_EDGE, 0);
        canvas.Translate(right + POST_EDGE, 0);
        canvas.Scale(-1, 1);
        post.DrawOnce(canvas);
    }

    /// <summary>Only the second one has a free place on its shelves.</summary>
    private void DrawDresser(SKCanvas canvas, int index, float x, Picture guest)
    {
        DrawAt(canvas, dressers[index], x, 0);
        if (index == 1)
            DrawAt(canvas, guest, x, 0);
    }

    private void DrawBoards(SKCanvas canvas, float scale, SKRectI view)
    {
        canvas.Scale(scale);
        (float top, float bottom) = (view.Top / scale, view.Bottom / scale);
        int boards = Math.Max(1, (int)MathF.Round(top / BOARD_HEIGHT));
        Picture wall = Drawn.Boards(WIDTH + 2 * ROUND, top + ROUND, boards, wood);
        DrawAt(canvas, wall, -ROUND, -ROUND);
        DrawAt(canvas, wall, -ROUND, bottom);
        DrawBeam(canvas, top - POST_EDGE, 1);
        DrawBeam(canvas, bottom + POST_EDGE, -1);
    }

    /// <summary>The post, lying.</summary>
    private void DrawBeam(SKCanvas canvas, float y, float side)
    {
        int clean = canvas.Save();
        canvas.Translate(0, y);
        canvas.Scale(1, side);
        canvas.RotateDegrees(90);
        canvas.Scale(1, -1);
        post.DrawOnce(canvas);
        canvas.RestoreToCount(clean);
    }

    private static void DrawAt(SKCanvas canvas, Picture picture, float x, float y)
    {
        canvas.Save();
        canvas.Translate(x, y);
        picture.DrawOnce(canvas);
        canvas.Restore();
    }
}
