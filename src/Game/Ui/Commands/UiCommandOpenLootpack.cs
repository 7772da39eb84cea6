namespace Ui;

/// <summary>Opens a pack on the shop's screen.</summary>
public class UiCommandOpenLootpack : UiCommand
{
    public ShopPack shopPack;

    public override void Apply(Simulator sim) => sim.TryOpenLootpack(shopPack);
}
