namespace Simulation;

/// <summary>Matches this very class of buff, not its subclasses.</summary>
public class SkillEventZeroBuffGenericCounter : SkillEvent
{
    public Type buffType;

    public override void Apply(Unit by) => by.ZeroBuffGenericCounter(buffType);
}
