namespace Simulation;

public class SkillDataBaseNegotiate : SkillActiveDataBase
{
    private const float COOLDOWN = 180f;
    private const float GOLD_INITIAL = 1f;
    private const float GOLD_LEVEL = 0.25f;
    private const float MISS_CHANCE = 0.4f;
    private const float DURATION = 15f;
    private const float TIME_SMOKE = 3.1f;

    public SkillDataBaseNegotiate()
    {
        nameKey = "SKILL_NAME_NEGOTIATE";
        descKey = "SKILL_DESC_NEGOTIATE";
        requiredHeroLevel = 0;
        maxLevel = 6;
    }

    public float GetGold(int level) => GOLD_LEVEL * level + GOLD_INITIAL;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        float shorterForHeroes = (float)Sum<SkillEnhancerBaseBargainer>(enhancers, (node, enhancerLevel) => node.GetReduction(enhancerLevel));
        data.cooldownMax = COOLDOWN;
        data.dur = 3.6f;
        data.durInvulnurability = 3.2f;
        data.events =
        [
            new SkillEventProjectile
            {
                time = 2.6f,
                projectileType = Projectile.Type.GOBLIN_SMOKE_BOMB,
                targetType = Projectile.TargetType.NONE,
                targetPosition = new Vector3(-0.1f, -0.7f, 0f),
                durFly = 0.5f,
                path = new ProjectilePathJumpy { dontJumpFirst = true, heightAddMax = 0.2f, jumpCount = 3 },
                visualEffect = new VisualEffect(VisualEffect.Type.GOBLIN_SMOKE, 2.5f),
            },
            new SkillEventBuffSelf
            {
                time = TIME_SMOKE,
                buff = new BuffData
                {
                    id = BuffIds.Negotiate,
                    events = [new BuffEventStealGold { goldFactor = GetGold(level) }],
                },
            },
            new SkillEventBuffAllAllies { time = TIME_SMOKE, buff = CreateBlindness(DURATION - shorterForHeroes) },
            new SkillEventBuffAllOpponents { time = TIME_SMOKE, buff = CreateBlindness(DURATION) },
        ];
    }

    private static BuffDataMissChanceAdd CreateBlindness(float dur) => new()
    {
        id = BuffIds.MissChanceAdd,
        dur = dur,
        visuals = BuffData.VISUAL_BIT_OFFSET_MISS,
        missChanceAdd = MISS_CHANCE,
    };

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.goblinAutoSkills, 0);
        PlayVoice(world, by, SoundArchieve.inst.voGoblinNegotiate);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps)
    {
        float durHeroes = data is SkillActiveData active ? ((SkillEventBuffAllAllies)active.events[2]).buff.dur : DURATION;
        return Format(
            Amount(PreciseSeconds(DURATION)),
            Amount(PreciseSeconds(durHeroes)),
            Amount(Percent(MISS_CHANCE)),
            Amount(Percent(GetGold(level)), withSteps, Percent(GOLD_LEVEL)))
            + Cooldown(COOLDOWN);
    }
}
