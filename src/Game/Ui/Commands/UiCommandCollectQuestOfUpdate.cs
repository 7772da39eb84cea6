namespace Ui;

/// <summary>Collects a quest of the season.</summary>
public class UiCommandCollectQuestOfUpdate : UiCommand
{
    public DropPosition dropPosition;

    public override void Apply(Simulator sim) => sim.TryToCollectQuestOfUpdate(dropPosition);
}
