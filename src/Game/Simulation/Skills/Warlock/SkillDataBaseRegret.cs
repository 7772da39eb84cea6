namespace Simulation;

public class SkillDataBaseRegret : SkillActiveDataBase
{
    private const float COOLDOWN = 130f;
    private const float INITIAL_DURATION = 8f;
    private const float INITIAL_DAMAGE_BONUS = 6f;
    private const float LEVEL_DAMAGE_BONUS = 1f;
    private const float INITIAL_ALLY_DAMAGE = 0.5f;

    public SkillDataBaseRegret()
    {
        nameKey = "SKILL_NAME_REGRET";
        descKey = "SKILL_DESC_REGRET";
        requiredHeroLevel = 1;
        maxLevel = 4;
        timeFadeInEnd = 0.2f;
        timeFadeOutStart = 0.9f;
        timeFadeOutEnd = 1f;
    }

    public double GetDamage(int level) => LEVEL_DAMAGE_BONUS * level + INITIAL_DAMAGE_BONUS;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        data.dur = 3f;
        data.durInvulnurability = 0f;
        data.cooldownMax = COOLDOWN;
        durStayInFrontCurtain = 1f;
        data.events =
        [
            new SkillEventBuffSelf
            {
                time = data.dur * 0.5f,
                buff = new BuffDataDamage
                {
                    id = BuffIds.Damage8,
                    dur = INITIAL_DURATION,
                    visuals = BuffData.VISUAL_BIT_OFFSET_DAMAGE_ADD,
                    damageAdd = GetDamage(level),
                },
            },
            new SkillEventBuffRandomAlly
            {
                time = data.dur * 0.5f,
                buffs =
                [
                    new BuffDataHealthRegret
                    {
                        id = BuffIds.DealDamage,
                        dur = 0.2f,
                        lifeCounter = 1,
                        damagePer = INITIAL_ALLY_DAMAGE,
                        healDur = INITIAL_DURATION,
                    },
                ],
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.warlockAutoSkills, 1);
        PlayVoice(world, by, SoundArchieve.inst.voWarlockRegret);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(INITIAL_ALLY_DAMAGE)),
        Amount(Percent(GetDamage(level)), withSteps, Percent(LEVEL_DAMAGE_BONUS)),
        Amount(Seconds(INITIAL_DURATION)))
        + Cooldown(COOLDOWN);
}
