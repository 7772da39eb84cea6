namespace Simulation;

public class SkillActiveData : SkillData
{
    public SkillActiveDataBase dataBase;
    public bool isToggle;
    public float dur;
    public float durInvulnurability;
    public float cooldownMax;
    public List<SkillEvent> events;
    /// <summary>Phases in ascending time; null for a skill that shows a single one.</summary>
    public List<SkillAnimEvent>? animEvents;
    public SkillCondition? liveCondition;
    public SkillCondition? castCondition;

    public SkillActiveData(SkillActiveDataBase dataBase, List<SkillEnhancer> enhancers, int level)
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

    public override SkillTreeNode GetSkillDataBase() => dataBase;

    public void PlaySound(World world, Unit by) => dataBase.PlaySound(world, by, this);

    public void StopSound(World world, Unit by) => dataBase.StopSound(world, by);
}
