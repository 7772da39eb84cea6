/*
 * Defines an active skill that heals the hero over time and readies a strong damage bonus.
 * SetLevel first sums the cooldown reduction from the SkillEnhancerBaseFreshMeat enhancers, then
 * writes the timing and two self-buff events into the skill data. The healing is the same at all
 * levels, while the damage bonus grows.
 */
namespace Simulation;

public class SkillDataBaseLunchTime : SkillActiveDataBase
{
    private const float COOLDOWN = 150f;
    private const float DURATION = 5f;
    private const double HEALTH_REGEN = 0.1;
    private const double INITIAL_DAMAGE_ADD = 5;
    private const double LEVEL_DAMAGE_ADD = 2.5;

    public SkillDataBaseLunchTime()
    {
        nameKey = "SKILL_NAME_LUNCH_TIME";
        descKey = "SKILL_DESC_LUNCH_TIME";
        requiredHeroLevel = 1;
        maxLevel = 4;
    }

    /// <summary>
    /// The level plays no part: 0.1 regeneration over 5 s gives 0.5 in total.
    /// </summary>
    public float GetTotalHealthReg(int level) => (float)HEALTH_REGEN * DURATION;

    /// <summary>
    /// Runs from 5 at level 0 to 15 at level 4.
    /// </summary>
    public double GetDamage(int level) => LEVEL_DAMAGE_ADD * level + INITIAL_DAMAGE_ADD;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        float reduction = (float)Sum<SkillEnhancerBaseFreshMeat>(enhancers, (node, enhancerLevel) => node.GetRed(enhancerLevel));
        // Must be set before the events are built, since both copy it as their start time and so
        // begin when the 1.4 s cast ends.
        data.dur = 1.4f;
        data.durInvulnurability = 0f;
        data.cooldownMax = COOLDOWN - reduction;
        data.events =
        [
            new SkillEventBuffSelf
            {
                time = data.dur,
                buff = new BuffDataHealthRegen
                {
                    id = BuffIds.HealthRegen2,
                    isStackable = true,
                    dur = DURATION,
                    visuals = BuffData.VISUAL_BIT_OFFSET_HEALTH_REGEN,
                    healthRegenAdd = HEALTH_REGEN,
                },
            },
            new SkillEventBuffSelf
            {
                time = data.dur,
                buff = new BuffDataDamageCounted
                {
                    id = BuffIds.DamageCounted2,
                    dur = float.MaxValue,
                    lifeCounter = 1,
                    damageAdd = GetDamage(level),
                },
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.thourAutoSkills, 1, 0.3f);
        PlayVoice(world, by, SoundArchieve.inst.voThourSkillAuto2);
    }

    /// <summary>
    /// With active skill data at hand, the text shows its cooldown, which includes the enhancers'
    /// reduction; with null or other data, the type test fails and the base 150 s is shown.
    /// </summary>
    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetTotalHealthReg(level))),
        Amount(Percent(GetDamage(level)), withSteps, Percent(LEVEL_DAMAGE_ADD)))
        + Cooldown(data is SkillActiveData active ? active.cooldownMax : COOLDOWN);
}
