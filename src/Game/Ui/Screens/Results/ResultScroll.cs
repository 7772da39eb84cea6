using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Baking paper that tells how it ended. It unrolls below a rolling pin, from behind which three things rise.</summary>
internal sealed class ResultScroll
{
    public const float PAPER_WIDTH = 764f;

    private const float WIDTH = 844f;
    private const float SCALE = 0.8f;
    private const float NIGHT = 0.85f;
    private const float TILT = 15f;
    private const float BOUNCE = 1.7f;
    private const float BOUNCE_PERIOD = 0.4f;

    /// <summary>Dims what lies behind.</summary>
    public readonly Node backdrop = new Backdrop(1f) { Alpha = NIGHT };

    /// <summary>Everything else.</summary>
    public readonly Node scroll;

    public readonly Node pin;

    /// <summary>What is written on the paper, counted from its upper left corner.</summary>
    public readonly Node content;

    public readonly Label title;

    private Sequence? movement;

    public ResultScroll(float height, float pinWidth, Color rays, Color titleColor)
    {
        backdrop.Add(new Rays(rays));
        scroll = new Node("Scroll") { Size = new(WIDTH, height), Scale = new(SCALE) };
        title = new Label("", new TextStyle(74f, FontWeight.Black, titleColor) { Outline = Palette.LevelUpInk }) { Size = new(690f, 100f) };
        content = new Node("Content") { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), Size = new(PAPER_WIDTH, height), Children = { title.FromTop(PAPER_WIDTH / 2f, 118f) } };
        pin = new Roll { Anchor = Anchor.Top, Size = new(pinWidth, 100f) };
        // Longer than the opened scroll, the text is cut at the lower edge while the scroll opens. Its title flies in from beyond the sides.
        var paper = new Image("screens/mode#scroll") { Anchor = new Anchor(new Vector2(0.5f, 0f), new Vector2(0.5f, 1f)), SizeDelta = new(PAPER_WIDTH, 0f) };
        paper.Add(new Node("Cut") { Anchor = Anchor.Fill, OffsetMin = new(-PAPER_WIDTH, 26f), OffsetMax = new(PAPER_WIDTH, 0f), Clips = true, Children = { content } });
        scroll.Add(paper, pin);
    }

    /// <summary>What rises when the scroll opens: one on each side, and one that may have to find its balance.</summary>
    internal readonly record struct Ornaments(Node Left, Node Right, Node Middle, bool MiddleTilts);

    /// <summary>Adds things that rise from behind the pin.</summary>
    public Node AddBehind(string name, params ReadOnlySpan<Node> things)
    {
        var behind = new Node(name) { Anchor = Anchor.Top };
        behind.Add(things);
        scroll.Add(behind);
        behind.ToBack();
        return behind;
    }

    /// <summary>A green button over the lower edge.</summary>
    public GameButton AddButton()
    {
        var button = new GameButton(Drawn.Button(Palette.Buy), 380f, 130f, TextStyles.Price with { FontSize = 52f, Outline = Palette.Outline(Palette.Buy) });
        button.Node.Anchor = Anchor.Bottom;
        button.Node.At = new Vector2(0f, 12f);
        scroll.Add(button.Node);
        return button;
    }

    public void Close(in Ornaments ornaments, float hiddenY, float height, float pinWidth)
    {
        movement?.Kill();
        scroll.Scale = Vector3.Zero;
        scroll.Height = height;
        title.Scale = new Vector3(2f);
        title.Alpha = 0f;
        pin.Width = pinWidth;
        ornaments.Left.Y = ornaments.Right.Y = ornaments.Middle.Y = hiddenY;
        if (ornaments.MiddleTilts)
            ornaments.Middle.Rotation = GameMath.Roll(0.5f) ? TILT : -TILT;
        backdrop.Alpha = 0f;
    }

    public void FadeIn(in Ornaments ornaments, float sideY, float middleY, float height, float pinWidth)
    {
        movement = new Sequence()
            .Insert(0f, scroll.ScaleTo(SCALE, 0.2f).Ease(Ease.OutQuint))
            .Insert(0.05f, Widen(pinWidth, 0.5f).Ease(Ease.OutElastic, BOUNCE, BOUNCE_PERIOD))
            .Insert(0.4f, title.ScaleTo(1f, 0.15f).Ease(Ease.InSine))
            .Insert(0.4f, title.FadeTo(1f, 0.15f).Ease(Ease.InSine))
            .Insert(0.1f, Lengthen(height, 0.3f).Ease(Ease.OutBack))
            .Insert(0.3f, ornaments.Left.MoveYTo(sideY, 0.3f).Ease(Ease.OutBack))
            .Insert(0.35f, ornaments.Right.MoveYTo(sideY, 0.3f).Ease(Ease.OutBack))
            .Insert(0.4f, ornaments.Middle.MoveYTo(middleY, 0.3f).Ease(Ease.OutBack))
            .Insert(0f, backdrop.FadeTo(NIGHT, 0.3f).Ease(Ease.OutCubic));
        if (ornaments.MiddleTilts)
            movement.Insert(0.5f, ornaments.Middle.TurnTo(0f, 0.3f).Ease(Ease.OutElastic, BOUNCE, BOUNCE_PERIOD));
        movement.Start();
    }

    public void FadeOut(in Ornaments ornaments, float hiddenY, float height, float pinWidth, Action? onComplete = null)
    {
        movement?.Kill();
        movement = new Sequence()
            .Insert(0f, Widen(pinWidth, 0.5f).Ease(Ease.InBack))
            .Insert(0.1f, title.ScaleTo(0f, 0.4f).Ease(Ease.InBack))
            .Insert(0.1f, Lengthen(height, 0.3f).Ease(Ease.InBack))
            .Insert(0.4f, scroll.ScaleTo(0f, 0.2f).Ease(Ease.InSine))
            .Insert(0.2f, ornaments.Middle.MoveYTo(hiddenY, 0.3f).Ease(Ease.InBack))
            .Insert(0.25f, ornaments.Right.MoveYTo(hiddenY, 0.3f).Ease(Ease.InBack))
            .Insert(0.3f, ornaments.Left.MoveYTo(hiddenY, 0.3f).Ease(Ease.InBack))
            .Insert(0f, backdrop.FadeTo(0f, 0.3f).Ease(Ease.OutCubic))
            .OnComplete(() => onComplete?.Invoke())
            .Start();
    }

    private EasedTween Widen(float width, float duration) => Tweens.To(() => pin.Width, value => pin.Width = value, width, duration).For(pin);

    private EasedTween Lengthen(float height, float duration) => Tweens.To(() => scroll.Height, value => scroll.Height = value, height, duration).For(scroll);

    /// <summary>Both halves of a rolling pin; its width is that of one half.</summary>
    private sealed class Roll : Node
    {
        private const float HANDLES = 80f;

        private readonly Image pin = new("screens/widgets#rolling-pin") { HitTarget = false };

        public Roll() => Add(pin);

        protected override void OnSizeChanged() => pin.Size = new Vector2(2f * Width + HANDLES, 100f);
    }
}
