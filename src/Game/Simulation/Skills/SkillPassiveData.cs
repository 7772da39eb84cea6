namespace Simulation;

public class SkillPassiveData : SkillData
{
    public SkillPassiveDataBase dataBase;
    public BuffData passiveBuff;

    public SkillPassiveData(SkillPassiveDataBase dataBase, List<SkillEnhancer> enhancers, int level)
    {
        this.dataBase = dataBase;
        this.level = level;
        dataBase.SetLevel(this, level, enhancers);
    }

    public override void SetLevel(int level, List<SkillEnhancer> enhancers)
    {
        this.level = level;
        dataBase.SetLevel(this, level, enhancers);
    }

    public override bool IsActive() => false;

    public override SkillTreeNode GetSkillDataBase() => dataBase;
}
