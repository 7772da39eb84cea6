using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Engine.Host;

namespace Engine.Scene;

/// <summary>The mouse or a finger, with what it touches. A target that was pressed keeps the pointer until its release.</summary>
public sealed class Pointer
{
    /// <summary>Canvas units that a pressed pointer moves before it drags.</summary>
    public const float DRAG_START = 14f;

    /// <summary>The same for one that pressed a button: a hand that trembles means a click.</summary>
    private const float DRAG_START_ON_BUTTON = 28f;

    // Whoever clicks twice has seen only what was there at the first click.
    private const double DOUBLE_CLICK = 0.4;
    private const float SAME_PLACE = 20f;

    private IPointerTarget? over;
    private IPointerTarget? pressed;
    private IPointerTarget? pressedBefore;
    private double pressTime = double.NegativeInfinity;
    private int clickFrame;
    private IDragTarget? dragged;
    private Node? pressedNode;
    private Vector2 pressPixel;

    internal Pointer(int id) => Id = id;

    public int Id { get; }
    public Vector2 Pixel { get; private set; }
    public Vector3 World { get; private set; }

    /// <summary>The way since the last event, in world units.</summary>
    public Vector3 Delta { get; private set; }

    /// <summary>The way since the press, in pixels of the view.</summary>
    public Vector2 PressDistance => Pixel - pressPixel;

    /// <summary>The topmost node under the pointer.</summary>
    public Node? Target { get; private set; }

    public bool IsDown { get; private set; }

    /// <summary>This press and the one before it are a double click, or part of a longer row.</summary>
    public bool IsSecondClick { get; private set; }

    internal void Press(Stage stage, Vector2 pixel)
    {
        if (IsDown)
            Release(stage, pixel, cancelled: true);
        Move(stage, pixel);
        IsDown = true;
        // A page that opens slowly, as the first one after the start, takes longer than a double click. Most open on release.
        bool isSoon = Clock.UnscaledTime - pressTime < DOUBLE_CLICK || Clock.FrameCount - clickFrame <= 1;
        bool isQuick = pressedBefore != null && isSoon && PressDistance.Length() < SAME_PLACE;
        pressPixel = pixel;
        pressedNode = Target;
        // After a pause the taps of seconds come in one frame: what the first of them opened, the others didn't mean.
        if ((isQuick && over != pressedBefore) || over is Behaviour { IsUnseen: true })
            return;
        IsSecondClick = isQuick;
        (pressTime, clickFrame) = (Clock.UnscaledTime, Clock.FrameCount);
        pressed = pressedBefore = over;
        pressed?.OnPointerDown(this);
    }

    internal void Move(Stage stage, Vector2 pixel)
    {
        Vector3 world = stage.ToWorld(pixel);
        Delta = world - World;
        World = world;
        Pixel = pixel;
        Target = stage.TargetAt(pixel);
        if (IsDown && dragged == null)
            TryDrag(stage);
        Hover(dragged == null ? Handler<IPointerTarget>(Target) : null);
        dragged?.OnDrag(this);
    }

    internal void Release(Stage stage, Vector2 pixel, bool cancelled)
    {
        if (!cancelled)
            Move(stage, pixel);
        if (!IsDown)
            return;
        IsDown = false;
        IPointerTarget? target = pressed;
        IDragTarget? drag = dragged;
        pressed = null;
        dragged = null;
        if (IsLive(target))
            target.OnPointerUp(this);
        if (!cancelled && drag == null && over == target && IsLive(target))
        {
            clickFrame = Clock.FrameCount;
            target.OnPointerClick(this);
        }
        drag?.OnDragEnd(this);
        // As a finger leaves the glass, so does the mouse: a button held long finds back to its size.
        Hover(null);
    }

    private void Hover(IPointerTarget? target)
    {
        // While held, only the pressed target notices that the pointer leaves and comes back.
        if (IsDown && target != pressed)
            target = null;
        if (target == over)
            return;
        IPointerTarget? left = over;
        over = target;
        if (IsLive(left))
            left.OnPointerExit(this);
        target?.OnPointerEnter(this);
    }

    private void TryDrag(Stage stage)
    {
        Vector2 way = PressDistance * (Screen.CANVAS_WIDTH / stage.ViewSize.X);
        float start = pressed is null or IDragTarget ? DRAG_START : DRAG_START_ON_BUTTON;
        if (way.LengthSquared() < start * start)
            return;
        for (Node? node = pressedNode; node != null; node = node.Parent)
        {
            if (On<IDragTarget>(node) is not { } target || !target.OnDragBegin(this))
                continue;
            dragged = target;
            if (pressed != null && !ReferenceEquals(pressed, target))
            {
                IPointerTarget released = pressed;
                pressed = null;
                if (IsLive(released))
                    released.OnPointerUp(this);
            }
            return;
        }
    }

    /// <summary>The nearest one at or above a node that takes such events.</summary>
    private static T? Handler<T>(Node? node) where T : class
    {
        for (; node != null; node = node.Parent)
            if (On<T>(node) is { } target)
                return target;
        return null;
    }

    internal static T? On<T>(Node node) where T : class
    {
        if (node is T self && node.Enabled)
            return self;
        for (int i = 0; i < node.BehaviourCount; i++)
            if (node.Behaviours[i] is T target && node.Behaviours[i].IsLive)
                return target;
        return null;
    }

    private static bool IsLive([NotNullWhen(true)] object? target) => target is Behaviour { IsLive: true } or Node { ActiveInHierarchy: true, Enabled: true };
}
