namespace Ui;

/// <summary>Levels a charm.</summary>
public class UICommandUpgradeCharm : UiCommand
{
    public int charmId;

    public override void Apply(Simulator sim) => sim.TryUpgradeCharm(sim.allCharmEffects[charmId]);
}
