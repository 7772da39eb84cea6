using System.Numerics;
using Engine.Scene;

namespace Engine.Tests.Scene;

public class PlaceTests
{
    private readonly Stage stage = new();

    // A child 100 x 40 in a parent 400 x 200 that stands in the middle of the canvas: where its pivot is on the canvas.
    [Theory]
    [InlineData(0.5f, 0.5f, 0.5f, 0.5f, 10, 20, 10, 20)]
    [InlineData(0f, 1f, 0f, 1f, 10, -20, -190, 80)]
    [InlineData(1f, 0f, 0.5f, 0.5f, -50, 30, 150, -70)]
    public void AnchorsHoldOnToTheParent(float anchorX, float anchorY, float pivotX, float pivotY, float x, float y, float onCanvasX, float onCanvasY)
    {
        var child = new Node { Anchor = new Anchor(anchorX, anchorY), Pivot = new(pivotX, pivotY), At = new(x, y), Size = new(100, 40) };
        stage.Canvas.Add(new Node { Size = new(400, 200), Children = { child } });

        Vector3 place = stage.Canvas.ToLocal(child.Position);

        Assert.Equal(onCanvasX, place.X, 0.01f);
        Assert.Equal(onCanvasY, place.Y, 0.01f);
        child.Position = child.Position;
        Assert.Equal(x, child.X, 0.01f);
    }

    [Fact]
    public void StretchedNodesFollowTheirParentAndSaySo()
    {
        var seen = new SizeWatcher();
        var child = new Node { Anchor = Anchor.Fill, OffsetMin = new(10, 20), OffsetMax = new(-30, -40), Behaviours = { seen } };
        var parent = new Node { Size = new(400, 200), Children = { child } };
        stage.Canvas.Add(parent);
        seen.Calls = 0;

        parent.Width = 500;

        Assert.Equal(new Vector2(460, 140), child.Size);
        Assert.Equal(new Vector2(10, 20), child.OffsetMin);
        Assert.Equal(1, seen.Calls);
        child.Size = new(100, 50);
        Assert.Equal(new Vector2(100, 50), child.Size);
    }

    [Fact]
    public void ANodeLiftedOutAndPutBackEveryFrameDoesNotCreep()
    {
        var home = new Node { At = new(33.3f, -412.7f), Scale = new(0.93f), Rotation = 7 };
        var lifted = new Node { At = new(101.1f, 57.7f), Size = new(80, 30), Scale = new(1.07f), Rotation = -3 };
        var front = new Node { At = new(5, 6), Scale = new(1.2f) };
        stage.Canvas.Add(home, front);
        home.Add(lifted);
        lifted.SetParent(front);
        lifted.SetParent(home);
        (Vector2 at, Vector3 scale, float turn) = (lifted.At, lifted.Scale, lifted.Rotation);

        for (int i = 0; i < 10_000; i++)
        {
            lifted.SetParent(front);
            lifted.SetParent(home);
        }

        Assert.Equal((at, scale, turn), (lifted.At, lifted.Scale, lifted.Rotation));
        Assert.Equal(101.1f, at.X, 0.01f);
    }

    [Fact]
    public void BattleAndCanvasShareOneWorldAtEveryShapeOfTheView()
    {
        stage.Resize(1000, 2000);
        stage.ViewHeight = 3.2f;

        Assert.Equal(512.5f, stage.CanvasPerUnit, 0.01f);
        Assert.Equal(new Vector3(-0.8f, 1.6f, 0), stage.ToWorld(new(0, 2000)));
        Assert.Equal(new Vector2(0, 2000), stage.ToPixel(stage.Canvas.ToWorld(new(-410, 820, 0))));
    }

    private sealed class SizeWatcher : Behaviour
    {
        public int Calls;

        protected override void OnSizeChanged() => Calls++;
    }
}
