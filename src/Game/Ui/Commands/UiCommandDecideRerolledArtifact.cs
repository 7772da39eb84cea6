namespace Ui;

/// <summary>Keeps the old or the new artifact. No screen asks for it: see <see cref="UiCommandArtifactRerollSelect"/>.</summary>
public class UiCommandDecideRerolledArtifact : UiCommand
{
    public bool hasChosenNew;
    public bool rerollAgain;

    public override void Apply(Simulator sim) => sim.TryDecideRerolledArtifact(hasChosenNew, rerollAgain);
}
