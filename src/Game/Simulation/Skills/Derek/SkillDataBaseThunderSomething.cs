/*
 * Lands a delayed strike that deals area damage and leaves a curse of extra damage taken for 8
 * seconds. SetLevel gives the caster a short buff at the impact time, and that buff carries both
 * the damage event and the curse. Tricks scales the damage and Rapid Thunder shortens the
 * cooldown, while the amplification depends on the level alone. Describe reaches the damage
 * through the first skill event and that buff's first event, so their order and types must hold.
 */
namespace Simulation;

public class SkillDataBaseThunderSomething : SkillActiveDataBase
{
    private const float COOLDOWN = 180f;
    private const float DUR_TOT = 4.1f;
    private const float DUR_METEOR = 1.6f;
    private const float TIME_IMPACT = 2.82f;
    private const double INITIAL_DAMAGE = 15;
    private const double LEVEL_DAMAGE = 5;
    private const float INIT_AMPLIFY = 0.2f;
    private const float LEVEL_AMPLIFY = 0.05f;
    private const float DUR_AMPLIFY = 8f;

    public SkillDataBaseThunderSomething()
    {
        nameKey = "SKILL_NAME_THUNDER_SOMETHING";
        descKey = "SKILL_DESC_THUNDER_SOMETHING";
        requiredHeroLevel = 1;
        maxLevel = 4;
    }

    /// <summary>
    /// 15 at level 0, 35 at level 4, before Tricks.
    /// </summary>
    public double GetDamage(int level) => LEVEL_DAMAGE * level + INITIAL_DAMAGE;

    /// <summary>
    /// 0.2 at level 0, 4 * 0.05 + 0.2 = 0.4 at level 4, which SetLevel turns into a
    /// damageTakenFactor of 1.4.
    /// </summary>
    public float GetAmplify(int level) => level * LEVEL_AMPLIFY + INIT_AMPLIFY;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        float reduction = (float)Sum<SkillEnhancerBaseRapidThunder>(enhancers, (node, enhancerLevel) => node.GetReduction(enhancerLevel));
        data.dur = DUR_TOT;
        data.durInvulnurability = 0f;
        // One Rapid Thunder at level 4 gives a reduction of 0.6, leaving 0.4 * 180 = 72 s; the sum
        // has to stay below 1 for any cooldown to remain.
        data.cooldownMax = (1f - reduction) * COOLDOWN;
        data.events =
        [
            new SkillEventBuffSelf
            {
                time = TIME_IMPACT,
                buff = new BuffData
                {
                    dur = DUR_METEOR,
                    events =
                    [
                        new BuffEventDamageAll
                        {
                            damageType = DamageType.SKILL,
                            damageInDps = GetDamage(level) * SkillEnhancerBaseTricks.GetFactor(enhancers),
                        },
                        new BuffEventCurseAll
                        {
                            effect = new BuffDataDefense
                            {
                                id = BuffIds.Defense6,
                                dur = DUR_AMPLIFY,
                                visuals = BuffData.VISUAL_BIT_OFFSET_DEFENSELESS,
                                damageTakenFactor = 1.0 + GetAmplify(level),
                            },
                        },
                    ],
                },
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        AddSoundEvent(world, by, new SoundDerekSkillAuto(1, skillData, 1f));
        // Leads the impact by 0.3 s, so it starts at 2.82 - 0.3 = 2.52 s.
        PlayClip(world, by, SoundArchieve.inst.derekFireball, skillData.events[0].time - 0.3f);
        PlayVoice(world, by, SoundArchieve.inst.voDerekSkillAuto2);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps)
    {
        double damage = INITIAL_DAMAGE;
        float cooldown = COOLDOWN;
        if (data is SkillActiveData active)
        {
            damage = ((BuffEventDamageAll)((SkillEventBuffSelf)active.events[0]).buff.events![0]).damageInDps;
            cooldown = active.cooldownMax;
        }
        // Damage read from data contains the Tricks factor, and the step is scaled to match: at
        // level 1 with a factor of 1.12, damage is 22.4 and the step 5 * 22.4 / 20 = 5.6.
        return Format(
            Amount(Percent(damage), withSteps, Percent(LEVEL_DAMAGE * damage / GetDamage(level))),
            Amount(Percent(GetAmplify(level)), withSteps, Percent(LEVEL_AMPLIFY)),
            Amount(PreciseSeconds(DUR_AMPLIFY)))
            + Cooldown(cooldown);
    }
}
