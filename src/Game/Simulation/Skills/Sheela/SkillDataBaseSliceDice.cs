namespace Simulation;

public class SkillDataBaseSliceDice : SkillActiveDataBase
{
    private const float COOLDOWN = 90f;
    private const float STUN_DURATION = 2f;
    private const float LEVEL_STUN_DURATION = 0.5f;
    private const double INITIAL_DAMAGE = 4;
    private const double LEVEL_DAMAGE = 2;
    private const float TIME_CUT = 0.6f;

    public SkillDataBaseSliceDice()
    {
        nameKey = "SKILL_NAME_SLICE_AND_DICE";
        descKey = "SKILL_DESC_SLICE_AND_DICE";
        requiredHeroLevel = 1;
        maxLevel = 6;
    }

    public double GetDamage(int level) => level * LEVEL_DAMAGE + INITIAL_DAMAGE;

    public float GetStunDuration(int level) => level * LEVEL_STUN_DURATION + STUN_DURATION;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        data.cooldownMax = COOLDOWN;
        data.dur = 1.8f;
        data.durInvulnurability = 0f;
        data.events =
        [
            new SkillEventDamageAll
            {
                time = TIME_CUT,
                canCrit = true,
                damageType = DamageType.SKILL,
                damageInDps = GetDamage(level),
            },
            new SkillEventStunAll
            {
                time = TIME_CUT,
                effect = new BuffDataStun { id = BuffIds.Stun3, dur = GetStunDuration(level) },
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.sheelaAutoSkills, 0);
        PlayClip(world, by, SoundArchieve.inst.sheelaAutoSkillBacks, 0, 0.6f);
        PlayVoice(world, by, SoundArchieve.inst.voSheelaSkillAuto1);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDamage(level)), withSteps, Percent(LEVEL_DAMAGE)),
        Amount(PreciseSeconds(GetStunDuration(level)), withSteps, PreciseSeconds(LEVEL_STUN_DURATION)))
        + Cooldown(COOLDOWN);
}
