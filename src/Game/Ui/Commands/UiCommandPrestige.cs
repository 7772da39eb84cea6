namespace Ui;

/// <summary>Begins anew and takes mythstones along.</summary>
public class UiCommandPrestige : UiCommand
{
    public bool isMega;

    public override void Apply(Simulator sim) => sim.TryPrestige(isMega);
}
