namespace Ui;

/// <summary>Empties a mine.</summary>
public class UiCommandCollectMine : UiCommand
{
    public Mine mine;
    public DropPosition dropPos;

    public override void Apply(Simulator sim)
    {
        if (TrustedTime.IsReady())
            sim.TryCollectMine(mine, dropPos);
    }
}
