/*
 * Defines an active skill that gives its user a damage bonus limited by a count instead of by
 * time. SetLevel fills the skill data with the cast timing and one self-buff event, and the buff
 * takes its strength and count from GetDamage and GetNumTimes. Describe reads the same two
 * methods, so the text follows the effect.
 */
namespace Simulation;

public class SkillDataBaseHeHasThePower : SkillActiveDataBase
{
    private const float COOLDOWN = 150f;
    private const double DMG_INITIAL = 3;
    private const double DMG_LEVEL = 1;
    private const int NUM_TIMES = 5;
    private const int NUM_TIMES_ADD = 2;

    public SkillDataBaseHeHasThePower()
    {
        nameKey = "SKILL_NAME_I_HAVE_THE_POWER";
        descKey = "SKILL_DESC_I_HAVE_THE_POWER";
        requiredHeroLevel = 1;
        maxLevel = 2;
    }

    /// <summary>
    /// Level 0 gives 5 and level 2 gives 5 + 2 * 2 = 9.
    /// </summary>
    public int GetNumTimes(int level) => NUM_TIMES + NUM_TIMES_ADD * level;

    public double GetDamage(int level) => DMG_INITIAL + DMG_LEVEL * level;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        data.cooldownMax = COOLDOWN;
        data.dur = 2.4f;
        data.durInvulnurability = 0f;
        // The buff's duration is infinite, so lifeCounter is what limits it.
        data.events =
        [
            new SkillEventBuffSelf
            {
                // Half of the 2.4 second cast, so the buff lands at 1.2 seconds; data.dur must be
                // set before this line reads it.
                time = data.dur * 0.5f,
                buff = new BuffDataDamageCounted
                {
                    id = BuffIds.DamageCounted1,
                    dur = float.PositiveInfinity,
                    lifeCounter = GetNumTimes(level),
                    visuals = BuffData.VISUAL_BIT_OFFSET_DAMAGE_ADD,
                    damageAdd = GetDamage(level),
                },
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.horatioHasThePower);
        PlayVoice(world, by, SoundArchieve.inst.voHortaioSkillAuto2);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDamage(level)), withSteps, Percent(DMG_LEVEL)),
        Amount(GetNumTimes(level).ToString(), withSteps, NUM_TIMES_ADD.ToString()))
        + Cooldown(COOLDOWN);
}
