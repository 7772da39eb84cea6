/*
 * Defines an active skill that draws attacks to the hero and shields it. SetLevel writes one
 * self-buff event into the skill data: a BuffDataTaunt whose own event list grants the shield. The
 * level lengthens the taunt and enlarges the shield, while the cooldown stays fixed.
 */
namespace Simulation;

public class SkillDataBaseTaunt : SkillActiveDataBase
{
    private const float COOLDOWN = 90f;
    private const float TAUNT_DURATION = 20f;
    private const float TAUNT_DURATION_LEVEL = 5f;
    private const double SHIELD_AMOUNT_INITIAL = 0.4;
    private const double SHIELD_AMOUNT_LEVEL = 0.1;

    public SkillDataBaseTaunt()
    {
        nameKey = "SKILL_NAME_TAUNT";
        descKey = "SKILL_DESC_TAUNT";
        requiredHeroLevel = 1;
        maxLevel = 6;
    }

    /// <summary>
    /// Runs from 20 s at level 0 to 50 s at level 6.
    /// </summary>
    public float GetTauntDur(int level) => TAUNT_DURATION_LEVEL * level + TAUNT_DURATION;

    /// <summary>
    /// A ratio passed to the shield event, from 0.4 at level 0 to 1.0 at level 6.
    /// </summary>
    public double GetShieldAmount(int level) => SHIELD_AMOUNT_LEVEL * level + SHIELD_AMOUNT_INITIAL;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        data.cooldownMax = COOLDOWN;
        // Set before the events because the buff copies it as its start time, at the end of the
        // 1.5 s cast.
        data.dur = 1.5f;
        data.durInvulnurability = 0f;
        data.events =
        [
            new SkillEventBuffSelf
            {
                // The taunt amount is the largest float, so ordinary values cannot outweigh it.
                // The shield has its own 1000 s duration, far longer than the taunt, so the two
                // are not timed to end together.
                time = data.dur,
                buff = new BuffDataTaunt
                {
                    id = BuffIds.Taunt0,
                    isStackable = true,
                    dur = GetTauntDur(level),
                    visuals = BuffData.VISUAL_BIT_OFFSET_SHIELD,
                    tauntAdd = float.MaxValue,
                    events = [new BuffEventShieldSelf { ratio = GetShieldAmount(level), dur = 1000f }],
                },
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.thourAutoSkills, 0, 0.4f);
        PlayClip(world, by, SoundArchieve.inst.thourAutoSkills, 0, 0.8f);
        PlayVoice(world, by, SoundArchieve.inst.voThourSkillAuto1);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetShieldAmount(level)), withSteps, Percent(SHIELD_AMOUNT_LEVEL)),
        Amount(Seconds(GetTauntDur(level)), withSteps, Seconds(TAUNT_DURATION_LEVEL)))
        + Cooldown(COOLDOWN);
}
