namespace Ui;

/// <summary>A request of the player, stored by a screen and applied once at the next model step.</summary>
public abstract class UiCommand
{
    /// <summary>What it does to the game: the first thing in the model's step.</summary>
    public abstract void Apply(Simulator sim);

    /// <summary>What it does to the rest of the program, just before. Only few requests need it.</summary>
    public virtual void Apply(Main main)
    {
    }
}
