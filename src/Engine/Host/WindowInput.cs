using System.Numerics;
using SDL;
using SkiaSharp;

namespace Engine.Host;

/// <summary>
/// Turns the window's events into those of the view. A press that begins outside the view reaches nobody, nor
/// does anything that follows until its release.
/// </summary>
internal sealed class WindowInput
{
    private static readonly Vector2 nowhere = new(-1e6f);

    private readonly Dictionary<ulong, int> fingers = [];
    private SKRectI view;
    private float density = 1f;
    private Vector2 windowPixels;
    private bool mouseIsDown;

    /// <param name="pixelsPerPoint">Display pixels to one unit of the window's own coordinates.</param>
    public void SetView(SKRectI viewInPixels, int width, int height, float pixelsPerPoint)
    {
        view = viewInPixels;
        density = pixelsPerPoint;
        windowPixels = new Vector2(width, height);
    }

    public void Handle(in SDL_Event e)
    {
        switch ((SDL_EventType)e.type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.button == 1:
                PressMouse(ToView(e.button.x * density, e.button.y * density));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.button == 1 && mouseIsDown:
                mouseIsDown = false;
                Input.Add(new PointerEvent(PointerEvent.MOUSE, PointerPhase.Ended, ToView(e.button.x * density, e.button.y * density), false));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                MoveMouse(ToView(e.motion.x * density, e.motion.y * density));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE when !mouseIsDown:
                MoveMouse(nowhere);
                break;
            // X tells nobody of a release once the window is gone, or another one has the focus.
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WINDOW_HIDDEN or SDL_EventType.SDL_EVENT_WINDOW_OCCLUDED
                or SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST when mouseIsDown:
                mouseIsDown = false;
                Input.Add(new PointerEvent(PointerEvent.MOUSE, PointerPhase.Cancelled, Input.MousePosition, false));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Input.AddWheel(e.wheel.direction == SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED ? -e.wheel.y : e.wheel.y);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                PressFinger((ulong)e.tfinger.fingerID, ToView(e.tfinger.x * windowPixels.X, e.tfinger.y * windowPixels.Y));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                MoveFinger(e.tfinger, PointerPhase.Moved);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                MoveFinger(e.tfinger, PointerPhase.Ended);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                MoveFinger(e.tfinger, PointerPhase.Cancelled);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when !e.key.repeat:
                if (ToKey(e.key.scancode) is { } key)
                    Input.AddKey(key);
                break;
        }
    }

    private void PressMouse(Vector2 position)
    {
        if (!IsInView(position))
            return;
        mouseIsDown = true;
        Input.Add(new PointerEvent(PointerEvent.MOUSE, PointerPhase.Began, position, true));
    }

    private void MoveMouse(Vector2 position)
    {
        if (!mouseIsDown && !IsInView(position))
        {
            // What stands outside the view, waiting to slide in, must not feel the mouse on the bars.
            if (Input.MousePosition == nowhere)
                return;
            position = nowhere;
        }

        Input.Add(new PointerEvent(PointerEvent.MOUSE, PointerPhase.Moved, position, mouseIsDown));
    }

    private void PressFinger(ulong finger, Vector2 position)
    {
        if (!IsInView(position))
            return;
        int id = 0;
        while (IsTaken(id))
            id++;
        fingers[finger] = id;
        Input.Add(new PointerEvent(id, PointerPhase.Began, position, true));
    }

    private void MoveFinger(in SDL_TouchFingerEvent e, PointerPhase phase)
    {
        if (!fingers.TryGetValue((ulong)e.fingerID, out int id))
            return;
        bool isPressed = phase == PointerPhase.Moved;
        if (!isPressed)
            fingers.Remove((ulong)e.fingerID);
        Input.Add(new PointerEvent(id, phase, ToView(e.x * windowPixels.X, e.y * windowPixels.Y), isPressed));
    }

    private static bool IsTaken(int id)
    {
        foreach (Touch touch in Input.Touches)
        {
            if (touch.FingerId == id)
                return true;
        }

        return false;
    }

    private Vector2 ToView(float x, float y) => new(x - view.Left, view.Bottom - y);

    private bool IsInView(Vector2 position) =>
        position.X >= 0 && position.Y >= 0 && position.X < view.Width && position.Y < view.Height;

    private static Key? ToKey(SDL_Scancode code) => code switch
    {
        SDL_Scancode.SDL_SCANCODE_ESCAPE or SDL_Scancode.SDL_SCANCODE_AC_BACK => Key.Back,
        SDL_Scancode.SDL_SCANCODE_RETURN or SDL_Scancode.SDL_SCANCODE_KP_ENTER => Key.Enter,
        SDL_Scancode.SDL_SCANCODE_SPACE => Key.Space,
        SDL_Scancode.SDL_SCANCODE_TAB => Key.Tab,
        SDL_Scancode.SDL_SCANCODE_UP => Key.Up,
        SDL_Scancode.SDL_SCANCODE_DOWN => Key.Down,
        SDL_Scancode.SDL_SCANCODE_LEFT => Key.Left,
        SDL_Scancode.SDL_SCANCODE_RIGHT => Key.Right,
        >= SDL_Scancode.SDL_SCANCODE_F1 and <= SDL_Scancode.SDL_SCANCODE_F12 => Key.F1 + (code - SDL_Scancode.SDL_SCANCODE_F1),
        _ => null
    };
}
