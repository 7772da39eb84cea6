namespace Ui;

/// <summary>Upgrades a hero of the run.</summary>
public class UiCommandUpgradeHero : UiCommand
{
    public int index;

    public override void Apply(Simulator sim) => sim.TryUpgradeHeroWithIndex(index);
}
