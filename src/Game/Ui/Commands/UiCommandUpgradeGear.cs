namespace Ui;

/// <summary>Upgrades a piece of gear.</summary>
public class UiCommandUpgradeGear : UiCommand
{
    public Gear gear;

    public override void Apply(Simulator sim) => sim.TryUpgradeGear(gear);
}
