using System.Numerics;
using Engine.Drawing;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>The side from which an image fills up.</summary>
public enum Fill { None, FromLeft, FromRight, FromBottom, FromTop, Clockwise, CounterClockwise }

/// <summary>
/// A picture in the node's rectangle. Pictures with margins (panels, buttons, bars) stretch between them,
/// others keep their shape and fit in, unless <see cref="Stretches"/> is set.
/// </summary>
public class Image : Graphic
{
    private Picture? picture;
    private FillShape? part;

    /// <summary>An image in the picture's own size.</summary>
    public Image(Picture? picture = null)
    {
        HitTarget = true;
        this.picture = picture;
        SetNativeSize();
    }

    /// <summary>An image by the picture's name, such as "icons/interface#gold".</summary>
    public Image(string name) : this(Pictures.Get(name)) { }

    public Picture? Picture
    {
        get => picture;
        set
        {
            if (picture == value)
                return;
            picture = value;
            ContentChanged();
        }
    }

    public bool Stretches { get; set; }

    public Fill Fill { get; set; }

    /// <summary>How much is shown of an image that fills up, from 0 to 1.</summary>
    public float FillAmount
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    } = 1f;

    /// <summary>Takes the size that the picture was drawn in.</summary>
    public void SetNativeSize()
    {
        if (picture != null)
            Size = new Vector2(picture.Width, picture.Height);
    }

    protected override bool Draws => picture != null && Color.A > 0;

    protected override Vector2 ContentSize => picture == null ? Vector2.Zero : new Vector2(picture.Width, picture.Height);

    protected override void OnCopied() => part = null;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        SKRect frame = Frame;
        if (!Stretches && picture!.Slice.IsEmpty)
            frame = frame.AspectFit(new SKSize(picture.Width, picture.Height));
        if (Fill == Fill.None || FillAmount >= 1)
        {
            picture!.Draw(canvas, frame, Color.ToSkia(), alpha);
            return;
        }
        if (FillAmount <= 0)
            return;
        int state = canvas.Save();
        (part ??= new FillShape()).Clip(canvas, frame, Fill, FillAmount);
        picture!.Draw(canvas, frame, Color.ToSkia(), alpha);
        canvas.RestoreToCount(state);
    }
}
