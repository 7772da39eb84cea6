/*
 * Heals the caster over time and raises his crit chance, then throws a second apple to the ally
 * with the least health. SetLevel builds the two buffs once and uses them in both the self events
 * and the projectile. Describe reads the duration back from the built events, so it shows what the
 * enhancers added.
 */
namespace Simulation;

public class SkillDataBaseEatApple : SkillActiveDataBase
{
    private const float COOLDOWN = 130f;
    private const float LEVEL_COOLDOWN = 10f;
    private const float INITIAL_DURATION = 12f;
    private const float INITIAL_CRIT_CHANCE = 0.3f;
    private const double INITIAL_HEALTH_RESTORED = 0.3;
    private const double LEVEL_HEALTH_RESTORED = 0.14;

    public SkillDataBaseEatApple()
    {
        nameKey = "SKILL_NAME_EAT_AN_APPLE";
        descKey = "SKILL_DESC_EAT_AN_APPLE";
        requiredHeroLevel = 1;
        maxLevel = 5;
    }

    public float GetCooldown(int level) => COOLDOWN - LEVEL_COOLDOWN * level;

    /// <summary>
    /// The total over the whole duration, not a rate: 0.3 at level 0, 1.0 at level 5.
    /// </summary>
    public double GetTotalHealthRestored(int level) => INITIAL_HEALTH_RESTORED + LEVEL_HEALTH_RESTORED * level;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        // BigStomach enhancers lengthen both buffs, on top of the 12 seconds.
        float dur = INITIAL_DURATION
            + (float)Sum<SkillEnhancerBaseBigStomach>(enhancers, (node, enhancerLevel) => node.GetDuration(enhancerLevel));

        data.dur = 2f;
        data.durInvulnurability = 0f;
        data.cooldownMax = GetCooldown(level);

        // He and the friend who catches the second apple get the same two buffs.
        var regeneration = new BuffDataHealthRegen
        {
            id = BuffIds.HealthRegen4,
            tag = BuffTags.LENNY_HEAL,
            isStackable = true,
            dur = dur,
            visuals = BuffData.VISUAL_BIT_OFFSET_HEALTH_REGEN | BuffData.VISUAL_BIT_OFFSET_CRIT_CHANCE,
            healthRegenAdd = GetTotalHealthRestored(level) / dur,
        };
        var critChance = new BuffDataCritChance
        {
            id = BuffIds.CritChance2,
            isStackable = true,
            dur = dur,
            critChanceAdd = INITIAL_CRIT_CHANCE,
        };
        // The self buff has to stay first, because Describe casts events[0] to SkillEventBuffSelf.
        // The caster is buffed at 1 second; the apple leaves at 1.6 and flies for 0.5, so it lands
        // just after the 2 second cast.
        data.events =
        [
            new SkillEventBuffSelf { time = data.dur * 0.5f, buff = regeneration },
            new SkillEventBuffSelf { time = data.dur * 0.5f, buff = critChance },
            new SkillEventProjectile
            {
                time = data.dur * 0.8f,
                projectileType = Projectile.Type.APPLE_AID,
                targetType = Projectile.TargetType.SINGLE_ALLY_MIN_HEALTH,
                durFly = 0.5f,
                path = new ProjectilePathBomb { heightAddMax = 0.3f },
                buffs = [regeneration, critChance],
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.lennyAutoSkills, 0, 0.7f);
        PlayVoice(world, by, SoundArchieve.inst.voLennySkillAuto1);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps)
    {
        // Without active data there are no events to read, so the text falls back to the duration
        // without enhancers.
        float dur = data is SkillActiveData active ? ((SkillEventBuffSelf)active.events[0]).buff.dur : INITIAL_DURATION;
        return Format(
            Amount(Percent(GetTotalHealthRestored(level)), withSteps, Percent(LEVEL_HEALTH_RESTORED)),
            Amount(Percent(INITIAL_CRIT_CHANCE)),
            Amount(Seconds(dur)))
            + Cooldown(GetCooldown(level), withSteps ? LEVEL_COOLDOWN : -1f);
    }
}
