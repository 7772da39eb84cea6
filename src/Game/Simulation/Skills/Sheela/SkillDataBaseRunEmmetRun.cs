namespace Simulation;

public class SkillDataBaseRunEmmetRun : SkillActiveDataBase
{
    private const float COOLDOWN = 150f;
    private const double INITIAL_GOLD = 2;
    private const double LEVEL_GOLD = 1;

    public SkillDataBaseRunEmmetRun()
    {
        nameKey = "SKILL_NAME_RUN_EMMET_RUN";
        descKey = "SKILL_DESC_RUN_EMMET_RUN";
        requiredHeroLevel = 1;
        maxLevel = 4;
    }

    public double GetGold(int level) => LEVEL_GOLD * level + INITIAL_GOLD;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        float reduction = (float)Sum<SkillEnhancerBaseSwiftEmmet>(enhancers, (node, enhancerLevel) => node.GetDuration(enhancerLevel));
        data.dur = 4f;
        data.durInvulnurability = 0f;
        data.cooldownMax = COOLDOWN - reduction;
        data.events =
        [
            new SkillEventBuffSelf
            {
                time = 80f / 30f,
                buff = new BuffData { events = [new BuffEventStealGold { goldFactor = GetGold(level) }] },
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.sheelaAutoSkills, 1);
        PlayClip(world, by, SoundArchieve.inst.sheelaAutoSkillBacks, 1, 1.2f);
        PlayVoice(world, by, SoundArchieve.inst.voSheelaSkillAuto2);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetGold(level)), withSteps, Percent(LEVEL_GOLD)))
        + Cooldown(data is SkillActiveData active ? active.cooldownMax : COOLDOWN);
}
