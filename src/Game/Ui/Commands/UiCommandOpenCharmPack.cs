namespace Ui;

/// <summary>Opens so many random charms.</summary>
public class UiCommandOpenCharmPack : UiCommand
{
    public int count;

    public override void Apply(Simulator sim) => sim.OpenRandomCardPack(count);
}
