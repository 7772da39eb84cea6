namespace Ui;

/// <summary>Opens the next rifts.</summary>
public class UiCommandDiscoverNextRiftChallenges : UiCommand
{
    public override void Apply(Simulator sim)
    {
        if (!sim.IsNextRiftsDiscoverable())
            return;
        sim.DiscoverNextSetOfRifts();
        sim.GetWorld(GameMode.RIFT).SetActiveChallengeByIndex(sim.GetLastUnlockedRiftChallengeIndex());
        UiManager.AddUiSound(SoundArchieve.inst.uiButtonDiscoverNewGates);
    }
}
