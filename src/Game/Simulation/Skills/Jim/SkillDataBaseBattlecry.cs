/*
 * Gives all allies a damage buff and an attack speed buff at the same moment, both sized by skill
 * level. SetLevel rebuilds the whole event list from the level formulas, then looks through the
 * enhancers and appends a crit buff if Heroism is among them. Describe uses the same formulas and
 * constants, so the text follows the buffs when a number changes.
 */
namespace Simulation;

public class SkillDataBaseBattlecry : SkillActiveDataBase
{
    private const float COOLDOWN = 120f;
    private const float DURATION = 20f;
    private const float DUR_BEGIN = 1.2f;
    private const float DUR_END = 94f / 30f;
    private const float DAMAGE_ADD_BASE = 0.4f;
    private const float DAMAGE_ADD_LEVEL = 0.1f;
    private const float SPEED_ADD_BASE = 0.2f;
    private const float SPEED_ADD_LEVEL = 0.05f;

    public SkillDataBaseBattlecry()
    {
        nameKey = "SKILL_NAME_BATTLECRY";
        descKey = "SKILL_DESC_BATTLECRY";
        requiredHeroLevel = 1;
        maxLevel = 6;
        timeFadeOutStart = DUR_BEGIN;
        timeFadeOutEnd = DUR_BEGIN + 0.2f;
    }

    /// <summary>
    /// Level 0 is already a working level: it gives 0.4, and level 6 gives 6 * 0.1 + 0.4 = 1.0.
    /// </summary>
    public double GetDamageAdd(int level) => level * DAMAGE_ADD_LEVEL + DAMAGE_ADD_BASE;

    public float GetSpeedAdd(int level) => level * SPEED_ADD_LEVEL + SPEED_ADD_BASE;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        data.cooldownMax = COOLDOWN;
        // The cast lasts 1.2 + 94/30, about 4.33 seconds, while the buffs run for 20 seconds from
        // the 1.2 second mark and so outlast it.
        data.dur = DUR_BEGIN + DUR_END;
        data.durInvulnurability = 3f;
        data.events =
        [
            new SkillEventBuffAllAllies
            {
                time = DUR_BEGIN,
                buff = new BuffDataDamage
                {
                    id = BuffIds.Damage3,
                    isStackable = true,
                    dur = DURATION,
                    visuals = BuffData.VISUAL_BIT_OFFSET_DAMAGE_ADD,
                    damageAdd = GetDamageAdd(level),
                },
            },
            new SkillEventBuffAllAllies
            {
                time = DUR_BEGIN,
                buff = new BuffDataAttackSpeed
                {
                    id = BuffIds.AttackSpeed2,
                    isStackable = true,
                    dur = DURATION,
                    visuals = BuffData.VISUAL_BIT_OFFSET_ATTACK_FAST,
                    attackSpeedAdd = GetSpeedAdd(level),
                },
            },
        ];
        // This has to come after data.events is assigned, because AddCrit appends to that list and
        // a later assignment would drop the crit buff.
        foreach (SkillEnhancer enhancer in enhancers)
        {
            if (enhancer.enhancerBase is SkillEnhancerBaseHeroism)
                AddCrit(data, enhancer.level);
        }
    }

    /// <summary>
    /// Heroism at level 0 adds 0.5 to the crit factor. Time and duration match the two main buffs,
    /// so the three start and end together.
    /// </summary>
    private static void AddCrit(SkillActiveData data, int heroismLevel) => data.events.Add(new SkillEventBuffAllAllies
    {
        time = DUR_BEGIN,
        buff = new BuffDataCritFactor
        {
            id = BuffIds.CritFactor0,
            isStackable = true,
            dur = DURATION,
            critFactorAdd = SkillEnhancerBaseHeroism.GetBonus(heroismLevel),
        },
    });

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayVoice(world, by, SoundArchieve.inst.voJimSkillBattlecry);
        PlayRandomClip(world, by, SoundArchieve.inst.jimBattleCry, 0.8f);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDamageAdd(level)), withSteps, Percent(DAMAGE_ADD_LEVEL)),
        Amount(Percent(GetSpeedAdd(level)), withSteps, Percent(SPEED_ADD_LEVEL)),
        Amount(Seconds(DURATION)))
        + Cooldown(COOLDOWN);
}
