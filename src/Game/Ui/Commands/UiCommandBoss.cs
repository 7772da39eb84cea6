namespace Ui;

/// <summary>Goes to the boss, or leaves him.</summary>
public class UiCommandBoss : UiCommand
{
    public override void Apply(Simulator sim)
    {
        if (sim.CanGoToBoss())
            sim.TryGoToBoss();
        else
            sim.TryLeaveBoss();
    }
}
