namespace Ui;

/// <summary>Notes that a new charm was looked at.</summary>
public class UICommandCharmSelected : UiCommand
{
    public int id;

    public override void Apply(Simulator sim) => sim.allCharmEffects[id].isNew = false;
}
