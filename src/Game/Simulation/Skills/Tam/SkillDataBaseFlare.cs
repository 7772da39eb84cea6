/*
 * Defines an active skill that makes the opponents take more damage for a time and shows a visual
 * effect. SetLevel writes the cast length, the cooldown and two timed events into the skill data,
 * with figures from the level getters. Describe reads the same getters, so text and effect change
 * together.
 */
namespace Simulation;

public class SkillDataBaseFlare : SkillActiveDataBase
{
    private const float DMG_TAKEN_FACTOR_BASE = 0.3f;
    private const float DMG_TAKEN_FACTOR_LEVEL = 0.05f;
    private const float DUR_START = 4f;
    private const float DUR_BASE = 8f;
    private const float DUR_LEVEL = 1f;
    private const float COOLDOWN = 240f;

    public SkillDataBaseFlare()
    {
        nameKey = "SKILL_NAME_FLARE";
        descKey = "SKILL_DESC_FLARE";
        requiredHeroLevel = 1;
        maxLevel = 6;
        timeFadeOutStart = 1f;
        timeFadeOutEnd = 1.2f;
    }

    public float GetDur(int level) => DUR_LEVEL * level + DUR_BASE;

    /// <summary>The share of their defense that enemies lose.</summary>
    public float GetDamageFactor(int level) => DMG_TAKEN_FACTOR_LEVEL * level + DMG_TAKEN_FACTOR_BASE;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        // Both events below use this same constant as their time, so the debuff lands when the 4 s
        // cast ends.
        data.dur = DUR_START;
        data.cooldownMax = COOLDOWN;
        // The lost share of defense becomes a damage multiplier through 1 / (1 - share): 0.3 at
        // level 0 gives about 1.43, and 0.6 at level 6 gives 2.5. The share has to stay below 1
        // for this to hold, which limits how far maxLevel or the step can be raised.
        data.events =
        [
            new SkillEventBuffAllOpponents
            {
                time = DUR_START,
                buff = new BuffDataDefense
                {
                    id = BuffIds.Defense2,
                    dur = GetDur(level),
                    damageTakenFactor = 1f / (1f - GetDamageFactor(level)),
                },
            },
            new SkillEventVisualEffect
            {
                time = DUR_START,
                visualEffect = new VisualEffect(VisualEffect.Type.TAM_FLARE, GetDur(level) + DUR_START),
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayVoice(world, by, SoundArchieve.inst.voTamFlare);
        PlayClip(world, by, SoundArchieve.inst.tamFlare, 0.55f);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDamageFactor(level)), withSteps, Percent(DMG_TAKEN_FACTOR_LEVEL)),
        Amount(PreciseSeconds(GetDur(level)), withSteps, PreciseSeconds(DUR_LEVEL)))
        + Cooldown(COOLDOWN);
}
