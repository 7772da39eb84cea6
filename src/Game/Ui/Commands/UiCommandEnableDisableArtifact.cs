namespace Ui;

/// <summary>Switches an artifact off or on.</summary>
public class UiCommandEnableDisableArtifact : UiCommand
{
    public Artifact artifact;

    public override void Apply(Simulator sim)
    {
        if (artifact.IsEnabled())
            sim.TryDisableArtifact(artifact);
        else
            sim.TryEnableArtifact(artifact);
    }
}
