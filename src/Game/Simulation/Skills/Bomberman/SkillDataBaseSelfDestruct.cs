/*
 * Deals area damage and, at the same instant, costs the caster health without killing it. SetLevel
 * gives these events and the explosion effect one shared time and, when
 * SkillEnhancerBaseWhatDoesNotKillYou adds duration, appends an invulnerability buff for the
 * caster. PlaySound reads the blast time back from the first event, so SetLevel must have filled
 * the data before it runs.
 */
namespace Simulation;

public class SkillDataBaseSelfDestruct : SkillActiveDataBase
{
    private const float COOLDOWN = 180f;
    private const double DMG_INITIAL = 30;
    private const double DMG_LEVEL = 15;

    public SkillDataBaseSelfDestruct()
    {
        nameKey = "SKILL_NAME_KAMIKAZE";
        descKey = "SKILL_DESC_KAMIKAZE";
        requiredHeroLevel = 0;
        maxLevel = 10;
    }

    /// <summary>
    /// 30 at level 0, 10 * 15 + 30 = 180 at level 10, as a multiple of DPS.
    /// </summary>
    public double GetDamage(int level) => level * DMG_LEVEL + DMG_INITIAL;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        float durImmunity = (float)Sum<SkillEnhancerBaseWhatDoesNotKillYou>(enhancers, (node, enhancerLevel) => node.GetDuration(enhancerLevel));
        data.cooldownMax = COOLDOWN;
        data.dur = 3.2f;
        // Equal to dur, so it spans the whole cast; the enhancer's buff starts at the blast and
        // reaches beyond the end.
        data.durInvulnurability = 3.2f;

        // 3.2 * 0.65 = 2.08 s into the cast.
        float time = data.dur * 0.65f;
        data.events =
        [
            new SkillEventDamageAll
            {
                time = time,
                canCrit = true,
                damageType = DamageType.SKILL,
                damageInDps = GetDamage(level),
            },
            new SkillEventDamageSelfWithoutKilling { time = time, healthRatio = 0.5 },
            new SkillEventVisualEffectByPos
            {
                time = time,
                visualEffect = new VisualEffect(VisualEffect.Type.BOMBERMAN_DINAMIT, 0.5f),
                relativePos = new Vector3(0.85f, 0f, 0f),
            },
        ];
        // A sum of zero adds no event, so no buff of zero length is handed out.
        if (durImmunity > 0f)
        {
            data.events.Add(new SkillEventBuffSelf
            {
                time = time,
                buff = new BuffDataInvulnerability
                {
                    id = BuffIds.Invulnerability3,
                    visuals = BuffData.VISUAL_BIT_OFFSET_IMMUNITY,
                    dur = durImmunity,
                },
            });
        }
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.bombermanUlti);
        // Delayed to the first event's time; an event with another time put ahead of the damage
        // would pull the explosion sound away from the blast.
        PlayClip(world, by, SoundArchieve.inst.bombermanUltiExplosion, skillData.events[0].time);
        PlayVoice(world, by, SoundArchieve.inst.voBombermanUlti);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetDamage(level)), withSteps, Percent(DMG_LEVEL))) + Cooldown(COOLDOWN);
}
