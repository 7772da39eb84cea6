using Engine.Motion;
using Engine.Scene;

namespace Engine.Tests.Motion;

public class TweenTests
{
    private readonly Node node = new();
    private readonly List<string> log = [];

    [Fact]
    public void EveryEaseBeginsAtItsStartAndEndsAtItsEnd()
    {
        foreach (Ease ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, Easing.At(ease, 0), 0.0001f);
            int end = ease is Ease.Flash or Ease.InFlash or Ease.OutFlash ? 0 : 1;
            Assert.Equal(end, Easing.At(ease, 1), 0.0001f);
        }
        Assert.Equal(10.877f, Easing.BackEaseOut(0.5f, 0, 10, 1), 0.001f);
        Assert.Equal(1.125f, Easing.At(Ease.OutElastic, 0.3f, 1.1f, 0.6f), 0.001f);
        Assert.True(Easing.At(Ease.OutElastic, 0.02f, 1.7f, 0.4f) > 0, "It sets out towards its end.");
    }

    [Fact]
    public void ASequencePlaysItsStepsInTheirOrderWhateverTheFrames()
    {
        Sequence sequence = new Sequence()
            .Append(node.MoveXTo(10, 1)).Call(() => log.Add($"moved {node.X}"))
            .Wait(0.5f)
            .Append(node.MoveXTo(20, 1)).Join(node.ScaleTo(3, 0.5f))
            .Call(0.2f, () => log.Add("early"))
            .OnComplete(() => log.Add($"done {node.X} {node.ScaleX}"));
        Tweens.Advance(5, 5);
        Assert.Equal(0, node.X);

        sequence.Play();
        Tweens.Advance(0.5f, 0);
        Assert.Equal(5, node.X);
        Tweens.Advance(1.25f, 0);
        Assert.Equal((12.5f, 2), (node.X, node.ScaleX));
        Tweens.Advance(9, 0);

        Assert.Equal(["early", "moved 10", "done 20 3"], log);
        Assert.False(sequence.IsPlaying);
    }

    [Fact]
    public void CompleteRunsTheCallbacksAndRewindBringsBackTheStart()
    {
        node.X = 3;
        Sequence sequence = new Sequence().Append(node.MoveXTo(10, 1)).Call(() => log.Add("half")).Append(node.MoveXTo(0, 1)).Start();
        Tweens.Advance(0.25f, 0);

        sequence.Complete();
        Assert.Equal((0, "half"), (node.X, string.Join(' ', log)));
        sequence.Rewind();
        Assert.Equal(3, node.X);
        sequence.Play();
        Tweens.Advance(1.5f, 0);
        Assert.Equal((5, 2), (node.X, log.Count));
        sequence.Kill();
    }

    [Fact]
    public void TweensAreFoundByTargetAndById()
    {
        node.MoveYTo(10, 1).Id(222333);
        Tweens.Advance(0.5f, 0);

        Assert.True(Tweens.Restart(222333));
        Assert.Equal(0, node.Y);
        Tweens.Advance(0.2f, 0);
        Assert.Equal(1, Tweens.Kill(node));
        Tweens.Advance(0.5f, 0);

        Assert.Equal(2, node.Y, 0.001f);
        Assert.False(Tweens.Restart(222333));
    }

    [Fact]
    public void ACallbackMayEndItsOwnSequence()
    {
        Sequence? sequence = null;
        sequence = new Sequence().Wait(0.1f).Call(() => { log.Add("first"); sequence!.Kill(); }).Call(() => log.Add("second")).OnComplete(() => log.Add("done")).Start();

        Tweens.Advance(1, 0);
        Tweens.Advance(1, 0);

        Assert.Equal(["first"], log);
    }

    [Fact]
    public void OneThatFailsHoldsUpNobody()
    {
        EasedTween broken = Tweens.To(() => 0f, _ => throw new InvalidOperationException("As ordered."), 1, 1);
        node.MoveXTo(10, 1);
        Assert.Throws<InvalidOperationException>(() => Tweens.Advance(0.5f, 0));
        broken.Kill();
        Assert.Equal(5, node.X);
    }

    [Fact]
    public void LoopsStartAgainAndSwingsComeHome()
    {
        EasedTween loop = node.MoveXTo(10, 1).Loop(3);
        Tweens.Advance(2.25f, 0);
        Assert.Equal(2.5f, node.X, 0.001f);
        EasedTween swing = node.PunchScale(new(0.2f), 0.5f, 8);
        Tweens.Advance(0.1f, 0);
        Assert.NotEqual(1, node.ScaleX);
        Tweens.Advance(0.7f, 0);
        Assert.Equal((10, 1), (node.X, node.ScaleX));
        Assert.True(loop.IsOver && swing.IsOver);
    }
}
