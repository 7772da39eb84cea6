namespace Ui;

/// <summary>Uses a hero's ultimate.</summary>
public class UiCommandSkill : UiCommand
{
    public int index;

    public override void Apply(Simulator sim) => sim.TryUseSkill(index);
}
