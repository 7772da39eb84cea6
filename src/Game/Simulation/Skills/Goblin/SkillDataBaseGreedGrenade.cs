namespace Simulation;

public class SkillDataBaseGreedGrenade : SkillActiveDataBase
{
    private const float COOLDOWN = 160f;
    private const float GOLD_INITIAL = 0.5f;
    private const float GOLD_LEVEL = 0.25f;
    private const double DMG_INITIAL = 10;
    private const double DMG_LEVEL = 5;

    public SkillDataBaseGreedGrenade()
    {
        nameKey = "SKILL_NAME_GREED_GRENADE";
        descKey = "SKILL_DESC_GREED_GRENADE";
        requiredHeroLevel = 0;
        maxLevel = 6;
    }

    public double GetDamage(int level) => DMG_LEVEL * level + DMG_INITIAL;

    public float GetGold(int level) => GOLD_LEVEL * level + GOLD_INITIAL;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        float curseFactor = 0f;
        float durCurse = 0f;
        foreach (SkillEnhancer enhancer in enhancers)
        {
            if (enhancer.enhancerBase is SkillEnhancerBaseDistraction)
            {
                curseFactor += SkillEnhancerBaseDistraction.GetDamageFactor(enhancer.level);
                durCurse += SkillEnhancerBaseDistraction.GetDuration(enhancer.level);
            }
        }
        data.cooldownMax = COOLDOWN;
        data.dur = 6.7f;
        data.durInvulnurability = 3f;

        List<BuffEvent> burst = [new BuffEventGreedGrenade { goldFactor = GetGold(level) }];
        if (curseFactor > 0f)
        {
            burst.Add(new BuffEventCurseAll
            {
                effect = new BuffDataDefense
                {
                    dur = durCurse,
                    visuals = BuffData.VISUAL_BIT_OFFSET_DEFENSELESS,
                    damageTakenFactor = curseFactor + 1.0,
                },
            });
        }
        float time = data.dur * 0.35f;
        data.events =
        [
            new SkillEventDamageAll
            {
                time = time,
                canCrit = true,
                damageType = DamageType.SKILL,
                damageInDps = GetDamage(level),
            },
            new SkillEventBuffSelf { time = time, buff = new BuffData { id = BuffIds.GreedGrenade, events = burst } },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.goblinUlti);
        PlayVoice(world, by, SoundArchieve.inst.voGoblinUlti);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetGold(level)), withSteps, Percent(GOLD_LEVEL)),
        Amount(Percent(GetDamage(level)), withSteps, Percent(DMG_LEVEL)))
        + Cooldown(COOLDOWN);
}
