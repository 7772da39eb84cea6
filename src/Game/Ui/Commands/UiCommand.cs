namespace Ui;

/// <summary>A request of the player, stored by a screen and applied once at the next model step.</summary>
public abstract class UiCommand
{
    public abstract void Apply(Simulator sim);

    public virtual void Apply(Main main)
    {
    }
}
