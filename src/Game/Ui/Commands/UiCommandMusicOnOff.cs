namespace Ui;

/// <summary>Switches the music.</summary>
public class UiCommandMusicOnOff : UiCommand
{
    public override void Apply(Main main) => main.ToggleMusic();

    public override void Apply(Simulator sim)
    {
    }
}
