namespace Ui;

/// <summary>Opens so many random charms. No screen asks for it: see <see cref="UICommandCharmPackOpen"/>.</summary>
public class UiCommandOpenCharmPack : UiCommand
{
    public int count;

    public override void Apply(Simulator sim) => sim.OpenRandomCardPack(count);
}
