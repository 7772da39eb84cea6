namespace Ui;

/// <summary>Breaks a trinket for what it is worth.</summary>
public class UiCommandTrinketDestroy : UiCommand
{
    public Trinket trinket;
    public DropPosition dropPos;

    public override void Apply(Simulator sim) => sim.TryDestroyTrinket(trinket, dropPos);
}
