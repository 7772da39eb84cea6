namespace Ui;

/// <summary>Opens a pack of trinkets.</summary>
public class UiCommandOpenTrinketPack : UiCommand
{
    public ShopPackTrinket shopPacktrinket;
    public bool isSpecial;

    public override void Apply(Simulator sim) => sim.TryOpenTrinketPack(shopPacktrinket, isSpecial);
}
