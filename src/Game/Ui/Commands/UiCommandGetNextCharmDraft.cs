namespace Ui;

/// <summary>Deals the charms to choose from, and stops the rift meanwhile.</summary>
public class UiCommandGetNextCharmDraft : UiCommand
{
    public override void Apply(Simulator sim)
    {
        if (sim.currentGameMode != GameMode.RIFT)
            throw new InvalidOperationException("Invalid action: " + GetType().FullName);
        sim.TryToPickNextCharmEffects();
        sim.isActiveWorldPaused = sim.CanDraftCharm();
    }
}
