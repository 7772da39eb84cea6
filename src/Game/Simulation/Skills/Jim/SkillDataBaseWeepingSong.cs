/*
 * Weakens all opponents so that they take more damage, with a cooldown that shortens as the level
 * rises. SetLevel first notes which enhancers are present, then builds the event list, then
 * appends a slow on opponents for Depression and a gold buff on the caster for NotSoFast. Every
 * buff starts at the same time and lasts equally long.
 */
using Engine.Sound;

namespace Simulation;

public class SkillDataBaseWeepingSong : SkillActiveDataBase
{
    private const float COOLDOWN = 180f;
    private const float COOLDOWN_DEC = 10f;
    private const float DEF_REDUCTION_BASE = 0.4f;
    private const float DEF_REDUCTION_LEVEL = 0.1f;
    private const float BUFF_DURATION = 14f;
    private const float DUR_BEGIN = 0.1f;
    private const float DUR_MIDDLE = 12f;

    public SkillDataBaseWeepingSong()
    {
        nameKey = "SKILL_NAME_WEEPING_SONG";
        descKey = "SKILL_DESC_WEEPING_SONG";
        requiredHeroLevel = 1;
        maxLevel = 4;
        timeFadeOutStart = 0.1f;
        timeFadeOutEnd = 0.3f;
    }

    /// <summary>
    /// Falls by 10 seconds per level, from 180 at level 0 to 140 at level 4.
    /// </summary>
    public float GetCooldown(int level) => level * -COOLDOWN_DEC + COOLDOWN;

    public float GetDefReduction(int level) => level * DEF_REDUCTION_LEVEL + DEF_REDUCTION_BASE;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        // -1 means the enhancer is absent. Zero can't serve for that, since level 0 is a valid
        // level with its own effect, which is why the checks below use >= 0.
        int slowLevel = -1;
        int goldLevel = -1;
        foreach (SkillEnhancer enhancer in enhancers)
        {
            if (enhancer.enhancerBase is SkillEnhancerBaseDepression)
                slowLevel = enhancer.level;
            else if (enhancer.enhancerBase is SkillEnhancerBaseNotSoFast)
                goldLevel = enhancer.level;
        }
        data.dur = DUR_MIDDLE;
        data.cooldownMax = GetCooldown(level);
        // GetDefReduction returns only the extra share, so 1.0 is added to make a multiplier: 0.4
        // at level 0 becomes 1.4 times the damage. The list must exist before AddSlow and AddGold
        // append to it.
        data.events =
        [
            new SkillEventBuffAllOpponents
            {
                time = DUR_BEGIN,
                buff = new BuffDataDefense
                {
                    id = BuffIds.Defense3,
                    isStackable = true,
                    dur = BUFF_DURATION,
                    visuals = BuffData.VISUAL_BIT_OFFSET_DEFENSELESS,
                    damageTakenFactor = GetDefReduction(level) + 1.0,
                },
            },
        ];
        if (slowLevel >= 0)
            AddSlow(data, slowLevel);
        if (goldLevel >= 0)
            AddGold(data, goldLevel);
    }

    /// <summary>
    /// The enhancer gives a positive slow, negated here because the buff adds to attack speed.
    /// Level 0 stores -0.12.
    /// </summary>
    private static void AddSlow(SkillActiveData data, int depressionLevel) => data.events.Add(new SkillEventBuffAllOpponents
    {
        time = DUR_BEGIN,
        buff = new BuffDataAttackSpeed
        {
            id = BuffIds.AttackSpeed3,
            isStackable = true,
            dur = BUFF_DURATION,
            visuals = BuffData.VISUAL_BIT_OFFSET_ATTACK_SLOW,
            attackSpeedAdd = -SkillEnhancerBaseDepression.GetSlow(depressionLevel),
        },
    });

    /// <summary>
    /// The buff sits on the caster, yet it acts on the world's gold factor. It multiplies, so the
    /// bonus needs the added 1: a bonus of 0.25 becomes 1.25, where a bare 0.25 would cut the gold
    /// to a quarter.
    /// </summary>
    private static void AddGold(SkillActiveData data, int notSoFastLevel) => data.events.Add(new SkillEventBuffSelf
    {
        time = DUR_BEGIN,
        buff = new BuffDataNotSoFast
        {
            id = BuffIds.NotSoFast,
            isStackable = true,
            dur = BUFF_DURATION,
            amount = SkillEnhancerBaseNotSoFast.GetGold(notSoFastLevel) + 1f,
        },
    });

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        // The four calls below read indexes 0 to 3, so the array's order decides the order of the
        // verses.
        AudioClip[] verses = SoundArchieve.inst.jimWeepingSong;
        PlayVoice(world, by, SoundArchieve.inst.voJimSkillWeepingsong);
        PlayClip(world, by, verses, 0, 1.6f);
        PlayClip(world, by, verses, 1, 3.6f);
        PlayClip(world, by, verses, 2, 5.8f);
        PlayClip(world, by, verses, 3, 7.8f);
    }

    /// <summary>
    /// The cooldown step is given as a positive number although the cooldown falls; -1 is passed
    /// when no steps are wanted.
    /// </summary>
    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDefReduction(level)), withSteps, Percent(DEF_REDUCTION_LEVEL)),
        Amount(Seconds(BUFF_DURATION)))
        + Cooldown(GetCooldown(level), withSteps ? COOLDOWN_DEC : -1f);
}
