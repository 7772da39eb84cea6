using System.Numerics;
using Engine.Host;
using SDL;
using SkiaSharp;

namespace Engine.Tests.Host;

public sealed class WindowInputTests : IDisposable
{
    private readonly WindowInput input = new();

    // A view of 450 x 800 in the middle of a wider window.
    public WindowInputTests() => input.SetView(SKRectI.Create(400, 0, 450, 800), 1250, 800, 1f);

    public void Dispose()
    {
        Send(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP, 0, 0);
        Input.BeginFrame();
        Input.BeginFrame();
    }

    [Fact]
    public void APressOnABarReachesNobodyEvenWhenItIsDraggedIntoTheView()
    {
        Send(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, 100, 300);
        Send(SDL_EventType.SDL_EVENT_MOUSE_MOTION, 500, 300);
        Touch(SDL_EventType.SDL_EVENT_FINGER_DOWN, 7, 0.1f);
        Touch(SDL_EventType.SDL_EVENT_FINGER_MOTION, 7, 0.5f);

        Assert.False(Input.MouseHeld);
        Assert.Empty(Input.Touches);
        Assert.Equal([new PointerEvent(PointerEvent.MOUSE, PointerPhase.Moved, new Vector2(100, 500), false)], Input.Pointers);
    }

    [Theory]
    [InlineData(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED)]
    [InlineData(SDL_EventType.SDL_EVENT_WINDOW_HIDDEN)]
    [InlineData(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST)]
    public void AWindowThatGoesLetsGoOfTheMouse(SDL_EventType gone)
    {
        Send(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, 500, 300);
        Send(gone, 0, 0);
        Assert.Equal(new PointerEvent(PointerEvent.MOUSE, PointerPhase.Cancelled, new Vector2(100, 500), false), Input.Pointers[^1]);
        Input.BeginFrame();
        Assert.False(Input.MouseHeld);

        // Its release may come later, or never.
        Send(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP, 500, 300);
        Assert.Empty(Input.Pointers);
    }

    [Fact]
    public void AFingerThatTouchesForLessThanAFrameIsSeenToComeAndGo()
    {
        Touch(SDL_EventType.SDL_EVENT_FINGER_DOWN, 9, 0.5f);
        Touch(SDL_EventType.SDL_EVENT_FINGER_UP, 9, 0.5f);
        Assert.Equal([new Touch(0, new Vector2(225, 400), PointerPhase.Began)], Input.Touches);
        Input.BeginFrame();
        Assert.Equal(PointerPhase.Ended, Input.Touches[0].Phase);
        Input.BeginFrame();
        Assert.Empty(Input.Touches);
    }

    private void Send(SDL_EventType type, float x, float y)
    {
        var e = new SDL_Event();
        if (type == SDL_EventType.SDL_EVENT_MOUSE_MOTION)
            e.motion = new SDL_MouseMotionEvent { type = type, x = x, y = y };
        else
            e.button = new SDL_MouseButtonEvent { type = type, button = 1, x = x, y = y };
        input.Handle(e);
    }

    private void Touch(SDL_EventType type, ulong finger, float x) =>
        input.Handle(new SDL_Event { tfinger = new SDL_TouchFingerEvent { type = type, fingerID = (SDL_FingerID)finger, x = x, y = 0.5f } });
}
