/*
 * Defines an active skill that strikes all enemies in a row of waves. SetLevel counts the waves,
 * adding those from SkillEnhancerBaseEarthquake, derives the cast length from the count and
 * schedules one damage buff and one animation event per wave. Describe reads the count back from
 * that finished schedule.
 */
namespace Simulation;

public class SkillDataBaseShockWave : SkillActiveDataBase
{
    private const float COOLDOWN_BASE = 330f;
    private const float COOLDOWN_DEC = 15f;
    private const int NUM_ATTACKS_BASE = 6;
    private const double DAMAGE_INIT = 5;
    private const double DAMAGE_LEVEL = 2.5;
    private const float DUR_START = 41f / 30f;
    private const float DUR_ATTACK = 0.8f;
    private const float DUR_END = 20f / 30f;

    public SkillDataBaseShockWave()
    {
        nameKey = "SKILL_NAME_SHOCK_WAVE";
        descKey = "SKILL_DESC_SHOCK_WAVE";
        requiredHeroLevel = 0;
        maxLevel = 6;
        timeFadeOutStart = DUR_START;
        timeFadeOutEnd = DUR_START + 0.2f;
    }

    /// <summary>
    /// Level 0 gives 330 seconds and level 6 gives 330 - 15 * 6 = 240.
    /// </summary>
    public float GetCooldown(int level) => -COOLDOWN_DEC * level + COOLDOWN_BASE;

    public double GetDamage(int level) => DAMAGE_LEVEL * level + DAMAGE_INIT;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        // An Earthquake enhancer at level 3 adds 1 + 3 = 4 waves, making 10; without one there are
        // 6.
        int numWaves = NUM_ATTACKS_BASE + (int)Sum<SkillEnhancerBaseEarthquake>(enhancers, (node, enhancerLevel) => node.GetAttackTimes(enhancerLevel));
        // Six waves take 6 * 0.8 plus about 1.37 and 0.67, roughly 6.83 seconds in all.
        float dur = numWaves * DUR_ATTACK + DUR_START + DUR_END;
        // These two fields belong to this object, not to data, so they keep the length from the
        // latest SetLevel call.
        durNonslowable = dur;
        durStayInFrontCurtain = dur;

        data.dur = dur;
        data.durInvulnurability = 5f;
        data.cooldownMax = GetCooldown(level);

        // One wave object serves all the events below, so a change to it changes every wave.
        var wave = new BuffData
        {
            dur = DUR_ATTACK,
            events =
            [
                new BuffEventDamageAll
                {
                    time = DUR_ATTACK * 0.5f,
                    damageType = DamageType.SKILL,
                    damageInDps = GetDamage(level),
                },
            ],
        };
        data.events = new List<SkillEvent>(numWaves);
        data.animEvents = new List<SkillAnimEvent>(numWaves + 1);
        for (int i = 0; i < numWaves; i++)
        {
            float time = DUR_ATTACK * i + DUR_START;
            data.events.Add(new SkillEventBuffSelf { time = time, buff = wave });
            data.animEvents.Add(new SkillAnimEvent { time = time, animIndex = 1 });
        }
        // The closing animation starts when the last wave ends, DUR_END before the cast does.
        // Reading the last event needs at least one wave, which the base count ensures.
        data.animEvents.Add(new SkillAnimEvent { time = data.events[^1].time + DUR_ATTACK, animIndex = 2 });
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        AddSoundEvent(world, by, new SoundIdaUlti(skillData, 1f));
        PlayVoice(world, by, SoundArchieve.inst.voIdaUlti);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps)
    {
        // SetLevel adds exactly one event per wave, so the count includes enhancer waves; any
        // other event added there would inflate it. Without active skill data the base 6 is shown.
        int numWaves = data is SkillActiveData active ? active.events.Count : NUM_ATTACKS_BASE;
        return Format(
            Amount(numWaves.ToString()),
            Amount(Percent(GetDamage(level)), withSteps, Percent(DAMAGE_LEVEL)))
            + Cooldown(GetCooldown(level), withSteps ? COOLDOWN_DEC : -1f);
    }
}
