namespace Ui;

/// <summary>Upgrades the ring of the run.</summary>
public class UiCommandUpgradeTotem : UiCommand
{
    public override void Apply(Simulator sim) => sim.TryUpgradeTotem();
}
