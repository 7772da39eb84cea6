namespace Simulation;

public class SkillDataBaseCrowAttack : SkillActiveDataBase
{
    private const float MISS_CHANCE_BASE = 0.6f;
    private const float MISS_CHANCE_LEVEL = 0.03f;
    private const float ANIM_DUR = 3.2f;
    private const float SKILL_EVENT_TIME_RATIO = 0.4f;
    private const float BLIND_DUR_BASE = 6f;
    private const float BLIND_DUR_LEVEL = 1f;
    private const float COOLDOWN = 150f;

    public SkillDataBaseCrowAttack()
    {
        nameKey = "SKILL_NAME_CROW_ATTACK";
        descKey = "SKILL_DESC_CROW_ATTACK";
        requiredHeroLevel = 1;
        maxLevel = 7;
        timeFadeOutStart = 1f;
        timeFadeOutEnd = 1.2f;
    }

    public float GetBlindDur(int level) => BLIND_DUR_LEVEL * level + BLIND_DUR_BASE;

    public float GetMissChance(int level) => MISS_CHANCE_LEVEL * level + MISS_CHANCE_BASE;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        double damage = Sum<SkillEnhancerBaseDeathFromAbove>(enhancers, (node, enhancerLevel) => node.GetDamage(enhancerLevel));
        const float TIME = ANIM_DUR * SKILL_EVENT_TIME_RATIO;
        data.cooldownMax = COOLDOWN;
        data.dur = ANIM_DUR;
        data.events =
        [
            new SkillEventBuffAllOpponents
            {
                time = TIME,
                buff = new BuffDataMissChanceAdd
                {
                    id = BuffIds.MissChanceAdd,
                    dur = GetBlindDur(level),
                    visuals = BuffData.VISUAL_BIT_OFFSET_MISS,
                    missChanceAdd = GetMissChance(level),
                },
            },
        ];
        if (damage > 0)
        {
            data.events.Add(new SkillEventBuffSelf
            {
                time = TIME,
                buff = new BuffData { events = [new BuffEventDamageAll { damageType = DamageType.SKILL, damageInDps = damage }] },
            });
        }
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayVoice(world, by, SoundArchieve.inst.voTamCrowAttack);
        PlayClip(world, by, SoundArchieve.inst.tamCrowAttack);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetMissChance(level)), withSteps, Percent(MISS_CHANCE_LEVEL)),
        Amount(PreciseSeconds(GetBlindDur(level)), withSteps, PreciseSeconds(BLIND_DUR_LEVEL)))
        + Cooldown(COOLDOWN);
}
