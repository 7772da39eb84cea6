namespace Ui;

/// <summary>Switches the sounds.</summary>
public class UiCommandSoundOnOff : UiCommand
{
    public override void Apply(Main main) => main.ToggleSound();

    public override void Apply(Simulator sim)
    {
    }
}
