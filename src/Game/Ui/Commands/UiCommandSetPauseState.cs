namespace Ui;

/// <summary>Stops or starts the run. No screen asks for it.</summary>
public class UiCommandSetPauseState : UiCommand
{
    public bool isPaused;

    public override void Apply(Simulator sim) => sim.isActiveWorldPaused = isPaused;
}
