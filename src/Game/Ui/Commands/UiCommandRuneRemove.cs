namespace Ui;

/// <summary>Takes a rune off its ring.</summary>
public class UiCommandRuneRemove : UiCommand
{
    public string runeId;

    public override void Apply(Simulator sim) => sim.TryRemoveRune(sim.GetRune(runeId));
}
