namespace Ui;

/// <summary>Tells the world that the screen is covered.</summary>
public class UiCommandTransition : UiCommand
{
    public override void Apply(Simulator sim) => sim.activeWorld.OnEnvironmentTransitionUiWindowClosed();
}
