namespace Simulation;

public abstract class SkillPassiveDataBase : SkillTreeNode
{
    public override bool IsActive() => false;

    public override bool IsPassive() => true;

    public override bool IsEnhancer() => false;

    /// <summary>Stores a new permanent buff for the level in <c>data.passiveBuff</c>.</summary>
    public abstract void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers);
}
