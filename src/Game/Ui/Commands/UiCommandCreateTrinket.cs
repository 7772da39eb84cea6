namespace Ui;

/// <summary>Makes a trinket with chosen effects.</summary>
public class UiCommandCreateTrinket : UiCommand
{
    public TrinketUpgradeReq req;
    public TrinketEffect? common;
    public TrinketEffect? secondary;
    public TrinketEffect? special;

    public override void Apply(Simulator sim) => sim.CreateTrinket(req, common, secondary, special);
}
