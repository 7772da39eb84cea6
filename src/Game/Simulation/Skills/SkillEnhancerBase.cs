namespace Simulation;

/// <summary>A node without an effect of its own: the hero's active skills read its level.</summary>
public abstract class SkillEnhancerBase : SkillTreeNode
{
    public override bool IsActive() => false;

    public override bool IsPassive() => false;

    public override bool IsEnhancer() => true;
}
