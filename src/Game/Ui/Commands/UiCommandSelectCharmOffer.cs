namespace Ui;

/// <summary>Takes one of the dealt charms into the rift.</summary>
public class UiCommandSelectCharmOffer : UiCommand
{
    public int index;

    public override void Apply(Simulator sim)
    {
        if (sim.currentGameMode != GameMode.RIFT)
            throw new InvalidOperationException("Invalid action: " + GetType().FullName);
        sim.TryBuyWorldUpgrade();
        sim.isActiveWorldPaused = false;
        sim.TryToClaimCharm(index);
    }
}
