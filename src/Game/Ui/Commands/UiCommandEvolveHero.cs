namespace Ui;

/// <summary>Evolves a hero.</summary>
public class UiCommandEvolveHero : UiCommand
{
    public string heroId;

    public override void Apply(Simulator sim) => sim.TryEvolveHero(heroId);
}
