/*
 * Speeds up skill cooldowns through a buff on the caster that lasts as long as the middle part of
 * the song. SetLevel splits the cast into a fixed start, a middle that grows with level and a
 * fixed end, then fits a whole number of loop animations into the middle. Describe reads the same
 * level formulas.
 */
namespace Simulation;

public class SkillDataBaseBittersweet : SkillActiveDataBase
{
    private const float CD_FACTOR_BASE = 3f;
    private const float CD_FACTOR_LEVEL = 0.3f;
    private const float DUR_START = 1f;
    private const float DUR_MIDDLE_BASE = 4f;
    private const float DUR_MIDDLE_LEVEL = 0.4f;
    private const float DUR_END = 1f;
    private const float COOLDOWN = 600f;
    private const double DUR_SONG_LOOP = 1.333;

    public SkillDataBaseBittersweet()
    {
        nameKey = "SKILL_NAME_BITTERSWEET";
        descKey = "SKILL_DESC_BITTERSWEET";
        requiredHeroLevel = 0;
        maxLevel = 10;
        timeFadeOutStart = 1f;
        timeFadeOutEnd = 1.2f;
    }

    public float GetDurMiddle(int level) => level * DUR_MIDDLE_LEVEL + DUR_MIDDLE_BASE;

    /// <summary>
    /// This is the bonus alone, 3 at level 0, and the text shows it as a percentage. SetLevel adds
    /// 1 for the buff, which then holds a factor of 4.
    /// </summary>
    public float GetCdFactor(int level) => level * CD_FACTOR_LEVEL + CD_FACTOR_BASE;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        float durMiddle = GetDurMiddle(level);
        data.dur = durMiddle + DUR_START + DUR_END;
        data.durInvulnurability = 5f;
        data.cooldownMax = COOLDOWN;
        data.events =
        [
            new SkillEventBuffSelf
            {
                time = DUR_START,
                buff = new BuffDataBittersweet
                {
                    id = BuffIds.Bittersweet,
                    dur = durMiddle,
                    skillCooldownFactor = GetCdFactor(level) + 1f,
                },
            },
        ];

        // Rounds to whole loops, then spreads them evenly so that they fill the middle exactly. At
        // level 1 the middle is 4.4 seconds: 4.4 / 1.333 rounds to 3 loops, started 1.467 seconds
        // apart.
        int numLoops = GameMath.RoundDoubleToInt(durMiddle / DUR_SONG_LOOP);
        data.animEvents = new List<SkillAnimEvent>(numLoops + 1);
        for (int i = 0; i < numLoops; i++)
            data.animEvents.Add(new SkillAnimEvent { animIndex = 1, time = durMiddle / numLoops * i + DUR_START });
        // The closing animation starts when the last loop slot ends, which is also when the buff's
        // duration is over.
        data.animEvents.Add(new SkillAnimEvent { animIndex = 2, time = durMiddle + DUR_START });
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayVoice(world, by, SoundArchieve.inst.voJimUlti);
        AddSoundEvent(world, by, new SoundJimUlti(skillData, 1f));
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetCdFactor(level)), withSteps, Percent(CD_FACTOR_LEVEL)),
        Amount(PreciseSeconds(GetDurMiddle(level)), withSteps, PreciseSeconds(DUR_MIDDLE_LEVEL)))
        + Cooldown(COOLDOWN);
}
