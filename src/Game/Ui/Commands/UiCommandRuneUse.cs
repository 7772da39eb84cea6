namespace Ui;

/// <summary>Puts a rune on its ring.</summary>
public class UiCommandRuneUse : UiCommand
{
    public string runeId;

    public override void Apply(Simulator sim) => sim.TryUseRune(sim.GetRune(runeId));
}
