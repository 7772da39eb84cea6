namespace Ui;

/// <summary>Leaves a timed challenge for the hub. No screen asks for it.</summary>
public class UiCommandOnGotoHub : UiCommand
{
    public override void Apply(Simulator sim)
    {
        if (sim.activeWorld.gameMode == GameMode.CRUSADE)
            sim.TrySwitchGameMode(GameMode.STANDARD);
    }
}
