namespace Ui;

/// <summary>Opens a pack of charms.</summary>
public class UICommandCharmPackOpen : UiCommand
{
    public override void Apply(Simulator sim) => sim.OpenCharmPack();
}
