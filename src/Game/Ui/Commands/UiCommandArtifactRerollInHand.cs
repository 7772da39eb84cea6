namespace Ui;

/// <summary>Changes the artifacts that lie in hand.</summary>
public class UiCommandArtifactRerollInHand : UiCommand
{
    public int index;

    public override void Apply(Simulator sim) => sim.TryToRerollInHand(index);
}
