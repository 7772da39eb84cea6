namespace Ui;

/// <summary>Collects what the heroes earned alone.</summary>
public class UiCommandCollectOfflineEarnings : UiCommand
{
    public override void Apply(Simulator sim) => sim.TryCollectOfflineEarnings();
}
