using System.Numerics;
using Engine.Drawing;
using Engine.Rigs;
using Engine.Scene;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>
/// A figure with its feet on the node's pivot. Either pose it at a time of your own with <see cref="Apply"/>,
/// or let it play: <see cref="Play"/>, then what was queued. Its colour multiplies all parts.
/// </summary>
public class Figure : Graphic, IFrameStep
{
    private static readonly SKPaint shadowPaint = new() { IsAntialias = true };

    private readonly record struct Entry(Animation Animation, bool Loop, float Delay);

    private Queue<Entry> queue = new();
    private Entry entry;
    private bool plays;

    public Figure(RigData? data = null) => Data = data;

    public Figure(string name) : this(Rigs.Rigs.Get(name)) { }

    /// <summary>The kind of figure; another one stands in its setup pose until something plays.</summary>
    public RigData? Data
    {
        get => Rig?.Data;
        set
        {
            if (Rig?.Data == value)
                return;
            Rig = value == null ? null : new Rig(value);
            Stop();
        }
    }

    /// <summary>The posed figure itself: its skin, its joints.</summary>
    public Rig? Rig { get; private set; }

    /// <summary>Canvas units of the art in one unit of the node: 1 in the interface, <see cref="Sprite.ART_PER_UNIT"/> in the battle.</summary>
    public float ArtPerUnit { get; set; } = 1;

    /// <summary>Colour of the contact shadow under the feet; clear for none.</summary>
    public Color Shadow { get; set; } = Color.Clear;

    /// <summary>Added to all colours, up to a white flash.</summary>
    public Color Glow { get; set; } = Color.Black;

    public float TimeScale { get; set; } = 1;

    /// <summary>Seconds since the present animation, or the present run of a loop, began.</summary>
    public float Time { get; set; }

    /// <summary>What plays now, if anything.</summary>
    public Animation? Playing => plays ? entry.Animation : null;

    /// <summary>Called with the animation's name at its end and at the end of each loop.</summary>
    public event Action<string>? Completed;

    /// <summary>Plays an animation from its start at once and forgets what was queued.</summary>
    public void Play(string name, bool loop = false)
    {
        queue.Clear();
        if (Data?.FindAnimation(name) is { } animation)
            Begin(new Entry(animation, loop, 0));
    }

    /// <summary>Plays an animation when the present one ends, a loop after its present run.</summary>
    public void Queue(string name, bool loop = false, float delay = 0)
    {
        if (Data?.FindAnimation(name) is not { } animation)
            return;
        if (plays)
            queue.Enqueue(new Entry(animation, loop, delay));
        else
            Begin(new Entry(animation, loop, delay));
    }

    public void Stop()
    {
        queue.Clear();
        plays = false;
        Time = 0;
    }

    public void SetToSetupPose() => Rig?.SetToSetupPose();

    /// <summary>Poses the figure at a time without playing.</summary>
    public void Apply(Animation animation, float time, bool loop) => Rig?.Apply(animation, time, loop);

    /// <summary>Where a joint is in the world now, for what follows it.</summary>
    public Vector3 PositionOf(string joint)
    {
        SKPoint point = Rig?.PointOf(joint) ?? default;
        return ToWorld(new Vector3(point.X / ArtPerUnit, -point.Y / ArtPerUnit, 0));
    }

    void IFrameStep.Step(float dt)
    {
        if (!plays)
            return;
        float length = entry.Animation.Duration;
        Time += dt * TimeScale;
        if (Time < 0)
            return;
        bool ended = Time >= length;
        // A loop that counted on would move in jerks after hours, and stand still after days.
        if (ended && entry.Loop)
            Time %= length;
        Rig!.Apply(entry.Animation, Time, entry.Loop);
        if (!ended)
            return;
        Entry played = entry;
        if (queue.TryDequeue(out Entry next))
            Begin(next);
        else
            plays = played.Loop;
        Completed?.Invoke(played.Animation.Name);
    }

    protected override bool Draws => Rig != null && Color.A > 0;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        canvas.Scale(1 / ArtPerUnit);
        if (Shadow.A > 0)
        {
            shadowPaint.Color = (Shadow with { A = Shadow.A * Color.A * alpha }).ToSkia();
            Rig!.DrawShadow(canvas, shadowPaint);
        }
        Rig!.Tint = (Color with { A = Color.A * alpha }).ToSkia();
        if (Glow is { R: 0, G: 0, B: 0 })
        {
            Rig.Draw(canvas);
            return;
        }
        using var filter = SKColorFilter.CreateLighting(SKColors.White, Glow.ToSkia());
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(paint);
        Rig.Draw(canvas);
        canvas.Restore();
    }

    protected override void OnCopied()
    {
        queue = new Queue<Entry>();
        if (Rig is not { } original)
            return;
        Rig = new Rig(original.Data);
        Rig.SetSkin(original.SkinIndex);
        plays = false;
    }

    private void Begin(Entry next)
    {
        entry = next;
        plays = true;
        Time = -next.Delay;
        if (next.Delay <= 0)
            Rig!.Apply(next.Animation, 0, next.Loop);
    }
}
