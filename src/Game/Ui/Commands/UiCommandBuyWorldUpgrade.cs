namespace Ui;

/// <summary>Buys the next upgrade of the world.</summary>
public class UiCommandBuyWorldUpgrade : UiCommand
{
    public override void Apply(Simulator sim) => sim.TryBuyWorldUpgrade();
}
