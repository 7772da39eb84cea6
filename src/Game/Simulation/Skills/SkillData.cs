namespace Simulation;

/// <summary>A hero's own instance of a learned node, at a level.</summary>
public abstract class SkillData
{
    public int level;

    public abstract void SetLevel(int level, List<SkillEnhancer> enhancers);

    public virtual bool IsActive() => GetSkillDataBase().IsActive();

    public virtual bool IsPassive() => GetSkillDataBase().IsPassive();

    public virtual bool IsEnhancer() => GetSkillDataBase().IsEnhancer();

    public abstract SkillTreeNode GetSkillDataBase();

    public string GetDesc() => GetSkillDataBase().GetDesc(this);

    public string GetDescFull() => GetSkillDataBase().GetDescFull(this);
}
