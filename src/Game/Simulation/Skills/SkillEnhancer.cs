namespace Simulation;

public class SkillEnhancer : SkillData
{
    public SkillEnhancerBase enhancerBase;

    public SkillEnhancer(SkillEnhancerBase enhancerBase, int level)
    {
        this.enhancerBase = enhancerBase;
        this.level = level;
    }

    public override void SetLevel(int level, List<SkillEnhancer> enhancers) => this.level = level;

    public override SkillTreeNode GetSkillDataBase() => enhancerBase;
}
