namespace Simulation;

public class SkillDataBaseWeepingSong : SkillActiveDataBase
{
    public SkillDataBaseWeepingSong()
    {
        nameKey = "SKILL_NAME_WEEPING_SONG";
        descKey = "SKILL_DESC_WEEPING_SONG";
        requiredHeroLevel = 1;
        maxLevel = 4;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();

    public override void PlaySound(World world, Unit by, SkillActiveData skillData) => throw new NotImplementedException();
}
