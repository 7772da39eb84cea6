namespace Ui;

/// <summary>Raises a mythical artifact.</summary>
public class UiCommandArtifactUpgrade : UiCommand
{
    public int index;

    public override void Apply(Simulator sim) => sim.TryUpgradeMythicalArtifact(index);
}
