using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;
using SkiaSharp;

namespace Engine.Tests.Scene;

public class LifeTests
{
    [Fact]
    public void BehavioursLiveExactlyWhileTheirTreeIsShown()
    {
        var stage = new Stage();
        var log = new List<string>();
        var recorder = new Recorder { Log = log };
        var inner = new Node { Behaviours = { recorder } };
        var screen = new Node { Active = false, Children = { inner } };

        stage.Canvas.Add(screen);
        stage.Step(0.1f);
        Assert.Empty(log);

        screen.Active = true;
        stage.Step(0.1f);
        recorder.Enabled = false;
        stage.Step(0.1f);
        recorder.Enabled = true;
        screen.Destroy();
        stage.Step(0.1f);

        Assert.Equal(["awake", "enable", "step", "disable", "enable", "disable"], log);
        Assert.True(recorder.IsDestroyed);
    }

    [Fact]
    public void ACopyPointsIntoItselfAndSleepsUntilItIsShown()
    {
        var stage = new Stage();
        object shared = new object();
        var template = new Node("row") { Behaviours = { new Row() }, Children = { new Node("icon"), new Node("text") } };
        Row row = template.Get<Row>()!;
        row.Icon = template.Children[0];
        row.All = [template.Children[0], template.Children[1]];
        row.Listed = [template.Children[1]];
        row.Pair = (template.Children[0], 3);
        row.Model = shared;
        Node text = template.Children[1];
        row.OnClick = () => text.Name = "clicked";

        Row copy = row.CopyWithNode(stage.Canvas);
        copy.OnClick();

        NodeList children = copy.Node.Children;
        Assert.Equal([children[0], children[0], children[1], children[1], children[0]], [copy.Icon, copy.All[0], copy.All[1], copy.Listed[0], copy.Pair.Item1]);
        Assert.NotSame(row.Icon, copy.Icon);
        Assert.Same(shared, copy.Model);
        Assert.Equal(("text", "clicked"), (text.Name, children[1].Name));
        Assert.True(copy.IsLive);
        Assert.False(row.IsLive);
    }

    [Fact]
    public void TheBattleIsDrawnByDepthAndEqualDepthsByOrder()
    {
        var stage = new Stage();
        stage.Resize(82, 146);
        Node Square(Color color, float depth) => new Node { LocalPosition = new(0, 0, depth), Children = { new ColorBox(color) { Size = new(1, 1) } } };
        (Color red, Color green, Color blue) = (new Color(1, 0, 0), new Color(0, 1, 0), new Color(0, 0, 1));
        stage.World.Add(Square(green, -0.2f), Square(blue, -0.2f), Square(red, 0.1f));
        using var bitmap = new SKBitmap(82, 146);
        using var canvas = new SKCanvas(bitmap);

        stage.Draw(canvas);
        Assert.Equal(blue.ToSkia(), bitmap.GetPixel(41, 73));

        stage.World.Children[2].LocalPosition = new(0, 0, -31);
        stage.Draw(canvas);
        Assert.Equal(red.ToSkia(), bitmap.GetPixel(41, 73));
        stage.World.Active = false;
        canvas.Clear();
        stage.Draw(canvas);
        Assert.Equal(0, bitmap.GetPixel(41, 73).Alpha);
    }

    [Fact]
    public void ForgottenPartsAreNamed()
    {
        var row = new Row { All = [new Node(), null!] };
        var tree = new Node { Children = { new Node("first row") { Behaviours = { row } } } };

        InvalidOperationException error = Assert.Throws<InvalidOperationException>(() => Wiring.Check(tree));
        Assert.Equal("Nothing was assigned to Row.All on 'first row', Row.Icon on 'first row'.", error.Message);
        row.Icon = row.All[1] = tree;
        Wiring.Check(tree);
    }

    private sealed class Row : Behaviour
    {
        public Node? Extra = null;
        public Node Icon;
        public Node[] All;
        public List<Node> Listed;
        public (Node, int) Pair;
        public object Model;
        public Action OnClick;
    }

    private sealed class Recorder : Behaviour, IFrameStep
    {
        public List<string> Log;

        public void Step(float dt) => Log.Add("step");
        protected override void OnAwake() => Log.Add("awake");
        protected override void OnEnable() => Log.Add("enable");
        protected override void OnDisable() => Log.Add("disable");
    }
}
