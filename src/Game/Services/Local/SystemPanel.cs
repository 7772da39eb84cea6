using Engine.Drawing;
using Engine.Host;
using Engine.Scene;
using Engine.Widgets;

namespace Services;

/// <summary>A window of the platform's own, over everything in the game, which gets no taps meanwhile.</summary>
internal class SystemPanel : Node
{
    /// <summary>Where the panels appear; none in runs without a window.</summary>
    public static Stage? stage;

    private readonly Image paper = new("screens/widgets#panel-popup");

    protected SystemPanel(Vector2 size, string title)
    {
        Anchor = Anchor.Fill;
        HitTarget = true;
        paper.Size = size;
        paper.Add(new Label(title, TextStyles.Title) { Anchor = Anchor.Top, At = new Vector2(0, -64), Size = new Vector2(size.X - 90, 50) });
        Add(new ColorBox(Palette.Ink.WithAlpha(0.6f)) { Anchor = Anchor.Fill }, paper);
    }

    protected Node Paper => paper;

    /// <summary>Closes the front panel with the back key, of which the game below hears nothing.</summary>
    public static void TakeBackKey()
    {
        if (Input.WasPressed(Key.Back) && stage?.Canvas.Children.OfType<SystemPanel>().LastOrDefault() is { } front && Input.Take(Key.Back))
            front.Cancel();
    }

    public void Show()
    {
        Parent = stage!.Canvas;
        ToFront();
    }

    protected virtual void Cancel() => Destroy();

    protected void AddButton(string text, Color color, float x, Action onTap) =>
        paper.Add(new Image(Drawn.Button(color))
        {
            Anchor = Anchor.Bottom,
            At = new Vector2(x, 88),
            Size = new Vector2(240, 96),
            Behaviours = { new Button(onTap) },
            Children = { new Label(text, TextStyles.Price) { At = new Vector2(0, 6), Size = new Vector2(210, 50) } }
        });
}
