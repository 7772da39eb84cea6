using System.Numerics;
using Engine.Scene;

namespace Engine.Widgets;

/// <summary>
/// Shows a part of a larger content, moved by pointer, wheel and code. The content hangs from the upper left corner;
/// give it an anchor like <see cref="Anchor.FillTop"/> and a pivot at its upper edge.
/// </summary>
public class ScrollView : Node, IDragTarget, IWheelTarget, IFrameStep
{
    private const float SLOWDOWN = 0.135f; // what is left of the speed after a second
    private const float NOTCH = 130f;

    private Node? content;
    private Vector2 velocity;
    private Vector2 glide;
    private Vector2 grabbed;
    private Pointer? holder;

    public ScrollView()
    {
        Clips = true;
        HitTarget = true;
    }

    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>What is scrolled. Contents may be swapped; the others stay where they are, to be hidden by whoever swaps.</summary>
    public Node? Content
    {
        get => content;
        set
        {
            if (content == value)
                return;
            content = value;
            Stop();
            if (value != null && value.Parent == null)
                value.Parent = this;
        }
    }

    /// <summary>Speed of the content in units a second, y up.</summary>
    public Vector2 Velocity
    {
        get => velocity;
        set => velocity = value;
    }

    /// <summary>0 for the left end, 1 for the right one.</summary>
    public float HorizontalPosition
    {
        get => Share(-Offset.X, Range.X, 0);
        set => Offset = new Vector2(-value * Range.X, Offset.Y);
    }

    /// <summary>1 for the top, 0 for the bottom.</summary>
    public float VerticalPosition
    {
        get => 1 - Share(Offset.Y, Range.Y, 0);
        set => Offset = new Vector2(Offset.X, (1 - value) * Range.Y);
    }

    /// <summary>How far the content was moved from its start: x to the left is negative, y up is positive.</summary>
    public Vector2 Offset
    {
        get
        {
            if (content == null)
                return Vector2.Zero;
            Vector2 size = content.Size;
            Vector3 corner = content.LocalPosition;
            return new Vector2(
                corner.X - content.Pivot.X * size.X + Pivot.X * Width,
                corner.Y + (1 - content.Pivot.Y) * size.Y - (1 - Pivot.Y) * Height);
        }
        set
        {
            if (content != null)
                content.At += value - Offset;
        }
    }

    /// <summary>How far the content can be moved.</summary>
    public Vector2 Range => content == null ? Vector2.Zero : Vector2.Max(Vector2.Zero, content.Size - Size);

    /// <summary>Ends all movement.</summary>
    public void Stop()
    {
        velocity = Vector2.Zero;
        glide = Vector2.Zero;
    }

    public void ScrollToTop()
    {
        Stop();
        VerticalPosition = 1;
    }

    bool IDragTarget.OnDragBegin(Pointer pointer)
    {
        if (!Enabled || content == null || holder != null)
            return false;
        Vector2 way = pointer.PressDistance;
        if (Horizontal != Vertical && MathF.Abs(way.X) > MathF.Abs(way.Y) != Horizontal)
            return false;
        holder = pointer;
        grabbed = Offset - Local(pointer);
        Stop();
        return true;
    }

    void IDragTarget.OnDrag(Pointer pointer) { }

    void IDragTarget.OnDragEnd(Pointer pointer) => holder = null;

    bool IWheelTarget.OnWheel(Vector2 notches)
    {
        if (!Enabled || content == null)
            return false;
        Vector2 way = Vertical ? new Vector2(0, -notches.Y) : new Vector2(notches.Y, 0);
        velocity = Vector2.Zero;
        glide += way * NOTCH;
        return true;
    }

    void IFrameStep.Step(float dt)
    {
        if (content == null || !Enabled || dt <= 0)
            return;
        Vector2 offset = Offset;
        if (holder != null)
        {
            Vector2 wanted = Local(holder) + grabbed;
            wanted = new Vector2(Horizontal ? Soft(wanted.X, -Range.X, 0, Width) : offset.X, Vertical ? Soft(wanted.Y, 0, Range.Y, Height) : offset.Y);
            velocity = Vector2.Lerp(velocity, (wanted - offset) / dt, MathF.Min(1, dt * 15));
            Offset = wanted;
            return;
        }
        Vector2 range = Range;
        var beyond = new Vector2(Beyond(offset.X, -range.X, 0), Beyond(offset.Y, 0, range.Y));
        if (velocity == Vector2.Zero && glide == Vector2.Zero && beyond == Vector2.Zero)
            return;
        Vector2 step = glide * MathF.Min(1, dt * 14);
        glide = glide.LengthSquared() < 1 ? Vector2.Zero : glide - step;
        velocity *= MathF.Pow(SLOWDOWN, dt);
        if (velocity.LengthSquared() < 1)
            velocity = Vector2.Zero;
        // Past an end it is pulled back, and a wheel stops there at once.
        if (beyond.X != 0)
            velocity.X = 0;
        if (beyond.Y != 0)
            velocity.Y = 0;
        offset += velocity * dt - beyond * MathF.Min(1, dt * 12);
        Vector2 glided = offset + step;
        if (step != Vector2.Zero)
            glided = new Vector2(Math.Clamp(glided.X, MathF.Min(offset.X, -range.X), MathF.Max(offset.X, 0)), Math.Clamp(glided.Y, MathF.Min(offset.Y, 0), MathF.Max(offset.Y, range.Y)));
        if (beyond.Length() is > 0 and < 0.5f)
            glided -= new Vector2(Beyond(glided.X, -range.X, 0), Beyond(glided.Y, 0, range.Y));
        Offset = glided;
    }

    protected override void OnDisable()
    {
        holder = null;
        Stop();
    }

    private Vector2 Local(Pointer pointer)
    {
        Vector3 local = ToLocal(pointer.World);
        return new Vector2(local.X, local.Y);
    }

    private static float Share(float way, float range, float none) => range <= 0 ? none : way / range;

    private static float Beyond(float value, float min, float max) => value < min ? value - min : value > max ? value - max : 0;

    // The farther it is pulled past an end, the less it follows.
    private static float Soft(float value, float min, float max, float room)
    {
        float beyond = Beyond(value, min, max);
        return value - beyond + MathF.Sign(beyond) * (1 - 1 / (MathF.Abs(beyond) * 0.55f / MathF.Max(1, room) + 1)) * room;
    }
}
