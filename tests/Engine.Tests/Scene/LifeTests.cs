using Engine.Scene;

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
        var shared = new object();
        var template = new Node("row") { Behaviours = { new Row() }, Children = { new Node("icon"), new Node("text") } };
        var row = template.Get<Row>()!;
        row.Icon = template.Children[0];
        row.All = [template.Children[0], template.Children[1]];
        row.Listed = [template.Children[1]];
        row.Pair = (template.Children[0], 3);
        row.Model = shared;
        var text = template.Children[1];
        row.OnClick = () => text.Name = "clicked";

        var copy = row.CopyWithNode(stage.Canvas);
        copy.OnClick();

        var children = copy.Node.Children;
        Assert.Equal([children[0], children[0], children[1], children[1], children[0]], [copy.Icon, copy.All[0], copy.All[1], copy.Listed[0], copy.Pair.Item1]);
        Assert.NotSame(row.Icon, copy.Icon);
        Assert.Same(shared, copy.Model);
        Assert.Equal(("text", "clicked"), (text.Name, children[1].Name));
        Assert.True(copy.IsLive);
        Assert.False(row.IsLive);
    }

    private sealed class Row : Behaviour
    {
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
