namespace Ui;

/// <summary>Collects an achievement's gems.</summary>
public class UiCommandCollectAchievement : UiCommand
{
    public string id;
    public DropPosition dropPosition;

    public override void Apply(Simulator sim) => sim.TryCollectAchievement(id, dropPosition);
}
