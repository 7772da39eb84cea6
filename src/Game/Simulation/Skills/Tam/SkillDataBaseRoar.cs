/*
 * Defines an active skill that strengthens all allies and stuns all opponents at one moment of its
 * cast. SetLevel writes the timing and both buff events into the skill data; the level changes the
 * allies' damage bonus and its duration, while the stun stays fixed. Describe takes its figures
 * from the same getters and constants, so a change to them reaches the text too.
 */
namespace Simulation;

public class SkillDataBaseRoar : SkillActiveDataBase
{
    private const float DMG_FACTOR_BASE = 0.4f;
    private const float DMG_FACTOR_LEVEL = 0.2f;
    private const float DUR_START = 2.5f;
    private const float DUR_BASE = 12f;
    private const float DUR_LEVEL = 1f;
    private const float COOLDOWN = 420f;
    private const float STUN_DURATION = 5f;
    /// <summary>
    /// Lies inside the 2.5 s cast and is shared by both events, so the allies' bonus and the stun
    /// start together, well before the cast is over.
    /// </summary>
    private const float TIME_ROAR = 0.625f;

    public SkillDataBaseRoar()
    {
        nameKey = "SKILL_NAME_ROAR";
        descKey = "SKILL_DESC_ROAR";
        requiredHeroLevel = 0;
        maxLevel = 8;
        timeFadeOutStart = 1f;
        timeFadeOutEnd = 1.2f;
    }

    public float GetDur(int level) => DUR_LEVEL * level + DUR_BASE;

    /// <summary>
    /// The bonus without the base damage, from 0.4 at level 0 to 2.0 at level 8. SetLevel adds 1
    /// for the buff, giving multipliers of 1.4 to 3.0.
    /// </summary>
    public float GetDamageFactor(int level) => DMG_FACTOR_LEVEL * level + DMG_FACTOR_BASE;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        data.dur = DUR_START;
        data.cooldownMax = COOLDOWN;
        data.events =
        [
            new SkillEventBuffAllAllies
            {
                time = TIME_ROAR,
                buff = new BuffDataRoar
                {
                    id = BuffIds.Roar,
                    dur = GetDur(level),
                    visuals = BuffData.VISUAL_BIT_OFFSET_DAMAGE_ADD,
                    heroDamageFactor = GetDamageFactor(level) + 1f,
                },
            },
            new SkillEventBuffAllOpponents
            {
                time = TIME_ROAR,
                buff = new BuffDataStun { id = BuffIds.Stun4, isStackable = false, dur = STUN_DURATION },
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayVoice(world, by, SoundArchieve.inst.voTamUlti);
        PlayClip(world, by, SoundArchieve.inst.tamUlti);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(PreciseSeconds(STUN_DURATION)),
        Amount(Percent(GetDamageFactor(level)), withSteps, Percent(DMG_FACTOR_LEVEL)),
        Amount(PreciseSeconds(GetDur(level)), withSteps, PreciseSeconds(DUR_LEVEL)))
        + Cooldown(COOLDOWN);
}
