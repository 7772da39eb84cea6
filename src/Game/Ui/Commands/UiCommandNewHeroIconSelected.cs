namespace Ui;

/// <summary>Notes that a new hero was looked at.</summary>
public class UiCommandNewHeroIconSelected : UiCommand
{
    public string heroId;

    public override void Apply(Simulator sim) => sim.OnNewHeroIconSelected(heroId);
}
