using System.Numerics;
using Engine.Drawing;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>
/// A text, with tags for colour and size. Without a size of its own it stands around its place and is as long as it is;
/// with one it stands in that rectangle, and shrinks before it leaves it. A text that does not change costs nothing.
/// </summary>
public class Label : Graphic
{
    /// <summary>How far labels shrink by themselves, as a share of their font size.</summary>
    private const float LEAST = 0.6f;

    private string text;
    private TextStyle style = TextStyles.Caption;
    private TextLayout? layout;
    private TextShape shape;
    private Vector2? measured;

    public Label(string text = "")
    {
        this.text = text;
        Style = style;
    }

    public Label(string text, TextStyle style)
    {
        this.text = text;
        Style = style;
    }

    public string Text
    {
        get => text;
        set
        {
            value ??= "";
            if (text == value)
                return;
            text = value;
            Changed();
        }
    }

    /// <summary>Sets font, colours, outline and shadow in one go; each may be changed afterwards.</summary>
    public TextStyle Style
    {
        get => style;
        set
        {
            style = value;
            Color = value.Color;
            FontSize = value.FontSize;
            Weight = value.Weight;
            Outline.Enabled = Shadow.Enabled = value.Outline != null;
            Outline.Color = Shadow.Color = value.Outline ?? Color.Black;
            Outline.Size = value.OutlineWidth;
        }
    }

    public float FontSize
    {
        get;
        set => Set(ref field, value);
    }

    public FontWeight Weight
    {
        get;
        set => Set(ref field, value);
    }

    public Align Align { get; set; } = Align.Center;

    /// <summary>Whether long lines break.</summary>
    public bool Wraps
    {
        get;
        set => Set(ref field, value);
    }

    public float LineSpacing
    {
        get;
        set => Set(ref field, value);
    } = 1f;

    /// <summary>Takes the largest size between the two below that fits the rectangle, instead of <see cref="FontSize"/>.</summary>
    public bool BestFit
    {
        get;
        set => Set(ref field, value);
    }

    public float MinFontSize
    {
        get;
        set => Set(ref field, value);
    } = 10f;

    public float MaxFontSize
    {
        get;
        set => Set(ref field, value);
    } = 40f;

    /// <summary>The font size as shown.</summary>
    public float FittedFontSize => Shown.FontSize;

    public TextEffect Outline { get; private set; } = new();
    public TextEffect Shadow { get; private set; } = new() { Size = 0.07f };

    protected override bool Draws => text.Length > 0 && Color.A > 0;

    /// <summary>The text's own size: unbroken, or broken to the present width.</summary>
    protected override Vector2 ContentSize => measured ??= TextLayout.Measure(text, new TextShape(Weight, FontSize, Width: Wraps ? Width : 0, Wraps: Wraps, LineSpacing: LineSpacing));

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        SKRect frame = Frame;
        TextLayout shown = Shown;
        float room = shape.Width > 0 ? frame.Width : shown.Size.X;
        float x = frame.Left + (frame.Width - room) * AlignX;
        float y = frame.Top + (frame.Height - shown.Size.Y) * ((int)Align / 3 * 0.5f);
        shown.Draw(canvas, x, y, new TextColors(
            Color,
            Outline.Enabled ? Outline.Color : Color.Clear, Outline.Enabled ? Outline.Size * shown.FontSize : 0,
            Shadow.Enabled ? Shadow.Color : Color.Clear, Shadow.Size * shown.FontSize), alpha);
    }

    protected override void OnSizeChanged()
    {
        if (Wraps)
            measured = null;
    }

    protected override void OnCopied()
    {
        Outline = new TextEffect { Enabled = Outline.Enabled, Color = Outline.Color, Size = Outline.Size };
        Shadow = new TextEffect { Enabled = Shadow.Enabled, Color = Shadow.Color, Size = Shadow.Size };
    }

    private float AlignX => (int)Align % 3 * 0.5f;

    private TextLayout Shown
    {
        get
        {
            Vector2 size = Size;
            float largest = BestFit ? MaxFontSize : FontSize;
            // A single line may be higher than its rectangle, only longer than that it must not be.
            float height = BestFit || Wraps ? size.Y : 0;
            var wanted = new TextShape(Weight, largest, BestFit ? MinFontSize : largest * LEAST, size.X, height, Wraps, AlignX, LineSpacing);
            if (layout != null && shape == wanted)
                return layout;
            shape = wanted;
            return layout = TextLayout.Make(text, shape);
        }
    }

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Changed();
    }

    private void Changed()
    {
        layout = null;
        measured = null;
        ContentChanged();
    }
}
