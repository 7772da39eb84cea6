namespace Ui;

/// <summary>Goes on with another mode.</summary>
public class UiCommandGameModeSwitch : UiCommand
{
    public GameMode toMode;

    public override void Apply(Simulator sim) => sim.TrySwitchGameMode(toMode);
}
