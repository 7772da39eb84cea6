namespace Ui;

/// <summary>Lets the goods of a pack rain down.</summary>
public class UiCommandRainLootpack : UiCommand
{
    public ShopPack shopPack;

    public override void Apply(Simulator sim) => sim.TryOpenLootpack(shopPack);
}
