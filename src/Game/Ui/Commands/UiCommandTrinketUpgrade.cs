namespace Ui;

/// <summary>Upgrades an effect of a trinket.</summary>
public class UiCommandTrinketUpgrade : UiCommand
{
    public Trinket trinket;
    public int effectIndex;

    public override void Apply(Simulator sim) => sim.TryUpgradeTrinket(trinket, effectIndex);
}
