namespace Ui;

/// <summary>Levels a node of a skill tree.</summary>
public class UiCommandUpgradeSkill : UiCommand
{
    public Hero hero;
    public int branchIndex;
    public int skillIndex;

    public bool IsForUlti() => branchIndex < 0;

    public override void Apply(Simulator sim) => sim.TryUpgradeSkill(hero, branchIndex, skillIndex);
}
