namespace Simulation;

public class SkillDataBaseSlam : SkillActiveDataBase
{
    private const float COOLDOWN = 60f;
    private const float TIME_SLAM = 0.865f;
    private const float STUN_DURATION = 3f;
    private const float LEVEL_STUN_DURATION = 1f;
    private const double INIT_DAMAGE = 5;
    private const double LEVEL_DAMAGE = 2.5;

    public SkillDataBaseSlam()
    {
        nameKey = "SKILL_NAME_SLAM";
        descKey = "SKILL_DESC_SLAM";
        requiredHeroLevel = 1;
        maxLevel = 5;
    }

    public double GetDamage(int level) => INIT_DAMAGE + LEVEL_DAMAGE * level;

    public float GetStunDuration(int level) => STUN_DURATION + LEVEL_STUN_DURATION * level;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        data.cooldownMax = COOLDOWN;
        data.dur = 1.73f;
        data.durInvulnurability = 0f;
        data.events =
        [
            new SkillEventDamageAll
            {
                time = TIME_SLAM,
                canCrit = true,
                damageType = DamageType.SKILL,
                damageInDps = GetDamage(level),
            },
            new SkillEventStunAll
            {
                time = TIME_SLAM,
                effect = new BuffDataStun { id = BuffIds.Stun5, dur = GetStunDuration(level) },
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.samAutoSkills, 1);
        PlayClip(world, by, SoundArchieve.inst.samAutoSkillBack, skillData.dur * 0.5f);
        PlayVoice(world, by, SoundArchieve.inst.voSamSkillAuto2);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDamage(level)), withSteps, Percent(LEVEL_DAMAGE)),
        Amount(PreciseSeconds(GetStunDuration(level)), withSteps, PreciseSeconds(LEVEL_STUN_DURATION)))
        + Cooldown(COOLDOWN);
}
