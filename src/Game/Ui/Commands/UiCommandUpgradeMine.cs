namespace Ui;

/// <summary>Makes a mine deeper.</summary>
public class UiCommandUpgradeMine : UiCommand
{
    public Mine mine;

    public override void Apply(Simulator sim) => sim.TryUpgradeMine(mine);
}
