namespace Ui;

/// <summary>Changes an artifact's effects.</summary>
public class UiCommandArtifactReroll : UiCommand
{
    public Artifact artifact;

    public override void Apply(Simulator sim) => sim.TryRerollArtifact(artifact, -1);
}
