namespace Ui;

/// <summary>Hires a hero for the run.</summary>
public class UiCommandBuyNewHero : UiCommand
{
    public string heroId;

    public override void Apply(Simulator sim) => sim.TryBuyNewHero(heroId);
}
