namespace Ui;

/// <summary>Stops or starts the run.</summary>
public class UiCommandSetPauseState : UiCommand
{
    public bool isPaused;

    public override void Apply(Simulator sim) => sim.isActiveWorldPaused = isPaused;
}
