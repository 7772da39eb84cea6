using System.Numerics;

namespace Engine.Host;

/// <summary>What mouse, fingers and keys did since the last frame. All positions are pixels of the view, y upwards.</summary>
public static class Input
{
    /// <summary>Every pointer event of the frame in the order it happened, mouse and fingers alike.</summary>
    public static IReadOnlyList<PointerEvent> Pointers => pointers;

    /// <summary>The fingers on the screen, each once, with what it did in this frame.</summary>
    public static IReadOnlyList<Touch> Touches => touches;

    public static Vector2 MousePosition { get; private set; }

    /// <summary>The left button went down in this frame.</summary>
    public static bool MouseDown { get; private set; }

    /// <summary>The left button is down, or went down and up within this frame.</summary>
    public static bool MouseHeld { get; private set; }

    /// <summary>Turns of the wheel in this frame, away from the user positive.</summary>
    public static float Wheel { get; private set; }

    /// <summary>Anything happened in this frame.</summary>
    public static bool IsTouched => pointers.Count > 0 || pressed.Count > 0 || Wheel != 0f;

    private static readonly List<PointerEvent> pointers = [];
    private static readonly List<Touch> touches = [];
    private static readonly List<int> liftedAtOnce = [];
    private static readonly HashSet<Key> pressed = [];
    private static bool mouseIsDown;

    /// <summary>Whether the key went down in this frame.</summary>
    public static bool WasPressed(Key key) => pressed.Contains(key);

    /// <summary>The same, and nobody else hears of it.</summary>
    public static bool Take(Key key) => pressed.Remove(key);

    /// <summary>Where a pointer went down in this frame. By the frame's end it may be far away, or have left the window.</summary>
    public static Vector2 GetPressPosition(int id) => pointers.FindLast(e => e.Id == id && e.Phase == PointerPhase.Began).Position;

    /// <summary>Forgets the last frame's events.</summary>
    public static void BeginFrame()
    {
        pointers.Clear();
        pressed.Clear();
        Wheel = 0f;
        MouseDown = false;
        MouseHeld = mouseIsDown;
        for (int i = touches.Count - 1; i >= 0; i--)
        {
            Touch touch = touches[i];
            if (touch.Phase is PointerPhase.Ended or PointerPhase.Cancelled)
                touches.RemoveAt(i);
            else
                touches[i] = touch with { Phase = liftedAtOnce.Remove(touch.FingerId) ? PointerPhase.Ended : PointerPhase.Stationary };
        }
    }

    /// <summary>Adds an event to the frame. The host calls it; so does whoever plays without a window.</summary>
    public static void Add(PointerEvent e)
    {
        pointers.Add(e);
        if (e.Id == PointerEvent.MOUSE)
            ApplyMouse(e);
        else
            ApplyTouch(e);
    }

    public static void AddKey(Key key) => pressed.Add(key);

    public static void AddWheel(float turns) => Wheel += turns;

    private static void ApplyMouse(PointerEvent e)
    {
        MousePosition = e.Position;
        mouseIsDown = e.Pressed;
        if (e.Phase == PointerPhase.Began)
            MouseDown = MouseHeld = true;
    }

    private static void ApplyTouch(PointerEvent e)
    {
        int i = touches.FindIndex(t => t.FingerId == e.Id);
        if (i < 0)
        {
            touches.Add(new Touch(e.Id, e.Position, e.Phase));
            return;
        }

        // A tap shorter than a frame still has to be seen as begun; its end follows in the next frame.
        bool hasJustBegun = touches[i].Phase == PointerPhase.Began;
        if (hasJustBegun && !e.Pressed)
            liftedAtOnce.Add(e.Id);
        touches[i] = new Touch(e.Id, e.Position, hasJustBegun ? PointerPhase.Began : e.Phase);
    }
}
