namespace Ui;

/// <summary>Crafts an artifact.</summary>
public class UiCommandArtifactCraft : UiCommand
{
    public bool isMythical;
    public PanelArtifactScroller artifactScroller;

    public override void Apply(Simulator sim)
    {
        if (!sim.TryCraftNewArtifact(isMythical))
            return;
        if (artifactScroller.selectedArtifactIndex >= 0)
        {
            ButtonArtifact selected = artifactScroller.GetSelectedArtifactButton();
            selected.isSelected = false;
            selected.SetDetails();
            artifactScroller.selectedArtifactIndex = -1;
        }
        artifactScroller.SetSelected(-1, 0f);
        int firstLocked = isMythical ? sim.numArtifactSlotsMythical : sim.numArtifactSlots;
        artifactScroller.buttonUnlockSlot.Node.At = artifactScroller.buttonArtifacts[firstLocked].Node.At;
    }
}
