namespace Ui;

/// <summary>Moves an artifact to the front, or back.</summary>
public class UiCommandPinArtifact : UiCommand
{
    public Artifact artifact;

    public override void Apply(Simulator sim) => sim.TryPinArtifact(artifact);
}
