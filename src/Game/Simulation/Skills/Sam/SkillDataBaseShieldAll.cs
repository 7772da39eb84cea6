namespace Simulation;

public class SkillDataBaseShieldAll : SkillActiveDataBase
{
    private const float COOLDOWN = 120f;
    private const double INIT_SHIELD = 0.2;
    private const double LEVEL_SHIELD = 0.07;

    public SkillDataBaseShieldAll()
    {
        nameKey = "SKILL_NAME_SHIELDEM_ALL";
        descKey = "SKILL_DESC_SHIELDEM_ALL";
        requiredHeroLevel = 1;
        maxLevel = 9;
    }

    public double GetShield(int level) => INIT_SHIELD + LEVEL_SHIELD * level;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        float reduction = (float)Sum<SkillEnhancerMasterShielder>(enhancers, (node, enhancerLevel) => node.GetCD(enhancerLevel));
        data.dur = 1.6f;
        data.durInvulnurability = 0f;
        data.cooldownMax = COOLDOWN - reduction;
        data.events = [new SkillEventShieldAll { time = data.dur * 0.5f, dur = 1000f, ratio = GetShield(level) }];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.samAutoSkills, 0);
        PlayVoice(world, by, SoundArchieve.inst.voSamSkillAuto1);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetShield(level)), withSteps, Percent(LEVEL_SHIELD)))
        + Cooldown(data is SkillActiveData active ? active.cooldownMax : COOLDOWN);
}
