namespace Simulation;

public class SkillDataBaseCommonAffinities : SkillActiveDataBase
{
    private const double GOLD_FACTOR = 3;
    private const float COOLDOWN = 300f;
    private const float FIRST_DRAGON_TIME = 3f;
    private const float GAP_BETWEEN_DRAGONS = 0.2f;
    private const int INITIAL_NUM_DRAGONS = 2;
    private const int LEVEL_NUM_DRAGONS = 1;

    public SkillDataBaseCommonAffinities()
    {
        nameKey = "SKILL_NAME_COMMON_AFFINITIES";
        descKey = "SKILL_DESC_COMMON_AFFINITIES";
        requiredHeroLevel = 0;
        maxLevel = 4;
    }

    public int GetNumDragons(int level) => INITIAL_NUM_DRAGONS + LEVEL_NUM_DRAGONS * level;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        data.cooldownMax = COOLDOWN;
        data.dur = 4.33f;
        data.durInvulnurability = 4.33f;

        int numDragons = GetNumDragons(level);
        var heights = new List<float>(numDragons);
        for (int i = 0; i < numDragons; i++)
            heights.Add(i * 0.04f - 0.12f);
        Utility.Shuffle(heights);

        var cargo = new Dictionary<CurrencyType, double> { [CurrencyType.GOLD] = GOLD_FACTOR };
        data.events = new List<SkillEvent>(numDragons);
        for (int i = 0; i < numDragons; i++)
        {
            data.events.Add(new SkillEventCurrencyDragon
            {
                time = FIRST_DRAGON_TIME,
                allowedCurrencyTypes = cargo,
                initialX = -i * GAP_BETWEEN_DRAGONS,
                yOffset = heights[i],
            });
        }
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.goblinAutoSkills, 1);
        PlayVoice(world, by, SoundArchieve.inst.voGoblinAffinities);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(GetNumDragons(level).ToString(), withSteps, LEVEL_NUM_DRAGONS.ToString())) + Cooldown(COOLDOWN);
}
