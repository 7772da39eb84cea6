namespace Ui;

/// <summary>Keeps one of the artifacts that lie in hand.</summary>
public class UiCommandArtifactRerollSelect : UiCommand
{
    public int handIndex;

    public override void Apply(Simulator sim) => sim.TryToSelectArtifact(handIndex);
}
