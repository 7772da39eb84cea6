using Engine.Host;
using Engine.Scene;
using Engine.Widgets;
using SkiaSharp;

namespace Services;

/// <summary>A short film with the dragon, by the dragon. Behind a minimised window it goes on, as the game does.</summary>
internal sealed class FilmPanel : Node, IFrameStep
{
    private const float LENGTH = 9f;
    private const float LONGEST_STEP = 0.1f;

    private static readonly (float From, string Key)[] lines =
    [
        (0f, "FILM_TITLE"), (2f, "FILM_FLIES"), (4f, "FILM_HIGHER"), (5.6f, "FILM_STUNT"), (7.4f, "FILM_END")
    ];

    private readonly Label subtitle = new("", TextStyles.Name) { Anchor = Anchor.Bottom, At = new Vector2(0, 240), Size = new Vector2(720, 90), FontSize = 40, Wraps = true };
    private readonly Label rest = new("", TextStyles.Value with { FontSize = 36f });
    private readonly Figure dragon = new("AdDragon") { Scale = new Vector3(1.3f) };
    private readonly Node picture;
    private float time;
    private int line = -1;
    private int secondsLeft;

    public FilmPanel(Action onClicked)
    {
        Anchor = Anchor.Fill;
        HitTarget = true;
        Behaviours.Add(new Button(onClicked) { Shrinks = false });
        Add(picture = new Node { Anchor = Anchor.Fill }.Add(new LayeredPicture("places/village"), dragon),
            new Strip(),
            subtitle,
            new Image(Drawn.Round(Palette.Paper)) { Anchor = Anchor.TopRight, At = new Vector2(-70, -70), HitTarget = false, Children = { rest } },
            new Image("screens/widgets#button-close") { Anchor = Anchor.TopLeft, At = new Vector2(70, -70), Behaviours = { new Button(() => IsOver = true) } });
        dragon.Play("idle", loop: true);
    }

    /// <summary>The first picture was on the screen.</summary>
    public bool IsShown { get; private set; }

    public bool IsOver { get; private set; }

    /// <summary>To the end.</summary>
    public bool WasSeen => time >= LENGTH;

    public void Show()
    {
        Parent = SystemPanel.stage!.Canvas;
        ToFront();
    }

    void IFrameStep.Step(float dt)
    {
        time += Math.Min(Clock.UnscaledDelta, LONGEST_STEP);
        IsOver |= WasSeen;
        dragon.At = GetPlace(time);
        picture.Scale = new Vector3(1f + 0.02f * time);
        SetTexts();
    }

    protected override bool Draws => true;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        IsShown = true;
        using var paint = new SKPaint { Color = Palette.Ink.ToSkia() };
        canvas.DrawRect(Frame, paint);
    }

    /// <summary>In from the left, a round of the village, a loop, and down to bow.</summary>
    private static Vector2 GetPlace(float t)
    {
        float loop = Math.Clamp((t - 5.6f) / 1.6f, 0f, 1f) * MathF.Tau;
        float x = -620f + 620f * MathF.Min(t / 2f, 1f) + 170f * MathF.Sin(MathF.Max(t - 2f, 0f) * 1.4f);
        float y = 40f + 60f * MathF.Sin(t * 2.3f) + 160f * Math.Clamp((t - 4f) / 1.5f, 0f, 1f) - 220f * Math.Clamp((t - 7.4f) / 0.8f, 0f, 1f);
        return new Vector2(x + 120f * MathF.Sin(loop), y + 120f * (1f - MathF.Cos(loop)));
    }

    private void SetTexts()
    {
        int now = Array.FindLastIndex(lines, l => l.From <= time);
        if (now != line)
            subtitle.Text = LM.Get(lines[line = now].Key);
        int left = (int)MathF.Ceiling(LENGTH - time);
        if (left != secondsLeft)
            rest.Text = (secondsLeft = left).ToString();
    }

    /// <summary>The black edges of a film with their holes.</summary>
    private sealed class Strip : Node
    {
        private const float WIDTH = 34;

        public Strip() => Anchor = Anchor.Fill;

        protected override bool Draws => true;

        protected override void Draw(SKCanvas canvas, float alpha)
        {
            using var ink = new SKPaint { Color = Palette.Ink.ToSkia() };
            using var light = new SKPaint { Color = Palette.Paper.ToSkia(), IsAntialias = true };
            SKRect frame = Frame;
            foreach (float left in (ReadOnlySpan<float>)[frame.Left, frame.Right - WIDTH])
            {
                canvas.DrawRect(left, frame.Top, WIDTH, frame.Height, ink);
                for (float y = frame.Top + 14; y < frame.Bottom; y += 44)
                    canvas.DrawRoundRect(left + 9, y, 16, 22, 4, 4, light);
            }
        }
    }
}
