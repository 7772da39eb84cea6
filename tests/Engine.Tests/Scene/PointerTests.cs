using System.Numerics;
using Engine.Host;
using Engine.Scene;
using Engine.Widgets;

namespace Engine.Tests.Scene;

public class PointerTests
{
    private readonly Stage stage = new();
    private readonly Button back = new();
    private readonly Button front = new();
    private readonly ScrollView list;

    // Two buttons of 100 x 100 in a list: one at the middle of the view, the other 200 above it.
    public PointerTests()
    {
        list = new ScrollView
        {
            Size = new(600, 800),
            Content = new Node { Size = new(600, 2000), Pivot = new(0.5f, 1), Anchor = Anchor.Top },
        };
        list.Content.Add(Place(back, 0), Place(front, 200));
        stage.Canvas.Add(list);
        Clock.Advance(0);
    }

    [Fact]
    public void ATapIsDownUpClickExit()
    {
        Tap(Vector2.Zero);

        Assert.Equal("enter down up click exit", back.Log);
        Assert.Equal("", front.Log);
    }

    [Fact]
    public void AReleaseBesideTheButtonClicksNothing()
    {
        list.Enabled = false;
        stage.PointerDown(0, Pixel(0, 0));
        stage.PointerMove(0, Pixel(0, 200));
        stage.PointerUp(0, Pixel(0, 200));

        Assert.Equal("enter down exit up", back.Log);
        Assert.Equal("", front.Log);
    }

    [Fact]
    public void AListTakesOverAPointerThatDrags()
    {
        stage.PointerDown(0, Pixel(0, 0));
        for (int y = 0; y <= 50; y += 10)
        {
            stage.PointerMove(0, Pixel(0, y));
            stage.Step(1 / 60f);
        }
        stage.PointerUp(0, Pixel(0, 50));

        Assert.Equal("enter down up exit", back.Log);
        Assert.Equal(50 - 30, list.Offset.Y, 0.5f);
        Assert.True(list.Velocity.Y > 100);
    }

    [Fact]
    public void AHandThatTremblesClicksInAListToo()
    {
        stage.PointerDown(0, Pixel(0, 0));
        stage.PointerMove(0, Pixel(5, 20));
        stage.PointerUp(0, Pixel(5, 20));

        Assert.Equal("enter down up click exit", back.Log);
    }

    [Fact]
    public void WhatLetsTapsThroughOrIsHiddenDoesNotStopThem()
    {
        var cover = new Image { Size = new(600, 600) };
        stage.Canvas.Add(cover);

        Tap(Vector2.Zero);
        Assert.Equal("", back.Log);

        cover.TakesInput = false;
        Tap(Vector2.Zero);
        Assert.Equal("enter down up click exit", back.Log);
        Assert.True(back.Node.Holds(stage.TargetAt(Pixel(0, 0), list)));
        Assert.Null(stage.TargetAt(Pixel(0, 600)));
    }

    [Fact]
    public void WhatATapOpensTakesNoneOfTheSameFrame()
    {
        front.Node.Active = false;
        front.Node.Active = true;

        Tap(new(0, 200));
        Assert.DoesNotContain("click", front.Log);

        Clock.Advance(1);
        Tap(new(0, 200));
        Assert.Contains("click", front.Log);
    }

    /// <summary>What the first click of two opens may take its time.</summary>
    [Fact]
    public void ADoubleClickMayLastOneSlowFrame()
    {
        Tap(Vector2.Zero);
        Clock.Advance(1);
        Tap(Vector2.Zero);
        Assert.Equal("enter down up click exit enter second up click exit", back.Log);

        Clock.Advance(1);
        Clock.Advance(0.01f);
        Press(Vector2.Zero);
        Clock.Advance(0.01f);
        Clock.Advance(0.01f);
        Release(Vector2.Zero);
        Assert.EndsWith("enter down up click exit", back.Log);
        Clock.Advance(1);
        Tap(Vector2.Zero);
        Assert.EndsWith("enter second up click exit", back.Log);
    }

    /// <summary>The window may never hear of a release, as when another one took its place meanwhile.</summary>
    [Fact]
    public void APressWithoutReleaseIsNoFirstClick()
    {
        Press(Vector2.Zero);
        Clock.Advance(1);
        Clock.Advance(1);
        Tap(Vector2.Zero);
        Assert.EndsWith("down up click exit", back.Log);
    }

    private void Tap(Vector2 at)
    {
        Press(at);
        Release(at);
    }

    private void Press(Vector2 at) => stage.PointerDown(0, Pixel(at.X, at.Y));
    private void Release(Vector2 at) => stage.PointerUp(0, Pixel(at.X, at.Y));

    private Vector2 Pixel(float x, float y) => stage.ToPixel(stage.Canvas.ToWorld(new(x, y, 0)));

    private static Image Place(Button behaviour, float y) => new()
    {
        Anchor = Anchor.Top,
        At = new(0, y - 400),
        Size = new(100, 100),
        Behaviours = { behaviour },
        Children = { new Image { Size = new(50, 50) } },
    };

    private sealed class Button : Behaviour, IPointerTarget
    {
        private readonly List<string> log = [];

        public string Log => string.Join(' ', log);

        public void OnPointerDown(Pointer pointer) => log.Add(pointer.IsSecondClick ? "second" : "down");
        public void OnPointerUp(Pointer pointer) => log.Add("up");
        public void OnPointerEnter(Pointer pointer) => log.Add("enter");
        public void OnPointerExit(Pointer pointer) => log.Add("exit");
        public void OnPointerClick(Pointer pointer) => log.Add("click");
    }
}
