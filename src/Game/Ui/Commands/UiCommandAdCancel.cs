namespace Ui;

/// <summary>Sends the dragon away.</summary>
public class UiCommandAdCancel : UiCommand
{
    public override void Apply(Simulator sim)
    {
        sim.activeWorld.OnAdCancel();
        PlayerStats.OnAdCancel();
    }
}
