namespace Ui;

/// <summary>Buys a place for one more artifact.</summary>
public class UiCommandArtifactsUnlockSlot : UiCommand
{
    public PanelArtifactScroller artifactScroller;

    public override void Apply(Simulator sim)
    {
        if (sim.TryArtifactsUnlockSlot())
            artifactScroller.CalculateContentSize(sim.numArtifactSlots);
    }
}
