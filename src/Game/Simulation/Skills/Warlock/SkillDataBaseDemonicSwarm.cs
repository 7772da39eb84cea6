namespace Simulation;

public class SkillDataBaseDemonicSwarm : SkillActiveDataBase
{
    private const float COOLDOWN_BASE = 120f;
    private const int NUM_DEMONS = 5;
    private const double DAMAGE_INIT = 2;
    private const double DAMAGE_LEVEL = 1.5;
    private const double DAMAGE_SELF = 0.5;
    private const float SKILL_DUR = 5.33f;
    private const float DUR_START = 2.2386f;
    private const float DUR_SUMMON = 1f;
    private const float DUR_END = 4.5305f;

    public SkillDataBaseDemonicSwarm()
    {
        nameKey = "SKILL_NAME_DEMONIC_SWARM";
        descKey = "SKILL_DESC_DEMONIC_SWARM";
        requiredHeroLevel = 1;
        maxLevel = 4;
        timeFadeOutStart = 0.8f;
        timeFadeOutEnd = 1f;
    }

    public double GetSelfDamage(int level) => DAMAGE_SELF;

    public double GetDamage(int level) => DAMAGE_INIT + DAMAGE_LEVEL * level;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        int numDragons = NUM_DEMONS;
        float selfReduction = 0f;
        foreach (SkillEnhancer enhancer in enhancers)
        {
            if (enhancer.enhancerBase is SkillEnhancerChakraBooster chakraBooster)
                numDragons = NUM_DEMONS + chakraBooster.GetCount(enhancer.level);
            else if (enhancer.enhancerBase is SkillEnhancerWarmerSwarm warmerSwarm)
                selfReduction = warmerSwarm.GetRed(enhancer.level);
        }
        data.dur = SKILL_DUR;
        data.durInvulnurability = 2.5f;
        data.cooldownMax = COOLDOWN_BASE;
        durStayInFrontCurtain = 1f;
        durNonslowable = SKILL_DUR;

        var dragons = new List<BuffEvent>(numDragons);
        for (int i = 0; i < numDragons; i++)
            dragons.Add(new BuffEventSwarmDragon { time = DUR_SUMMON / numDragons * i + 1f, damageMul = GetDamage(level) });
        data.events =
        [
            new SkillEventDamageSelf
            {
                time = DUR_START,
                damageType = DamageType.SKILL,
                damagePer = GetSelfDamage(level) - selfReduction,
            },
            // Waits for the step listed before it.
            new SkillEventBuffSelf
            {
                buff = new BuffData { dur = DUR_START + DUR_SUMMON + DUR_END, events = dragons },
            },
        ];
        data.animEvents = [];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.warlockAutoSkills, 0);
        PlayVoice(world, by, SoundArchieve.inst.voWarlockSpawn);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps)
    {
        double selfDamage = GetSelfDamage(level);
        int numDragons = NUM_DEMONS;
        if (data is SkillActiveData active)
        {
            selfDamage = ((SkillEventDamageSelf)active.events[0]).damagePer;
            numDragons = ((SkillEventBuffSelf)active.events[1]).buff.events!.Count;
        }
        return Format(
            Amount(Percent(selfDamage)),
            Amount(numDragons.ToString()),
            Amount(Percent(GetDamage(level)), withSteps, Percent(DAMAGE_LEVEL)))
            + Cooldown(COOLDOWN_BASE);
    }
}
