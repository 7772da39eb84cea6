namespace Simulation;

public class SkillDataBaseBlock : SkillPassiveDataBase
{
    private const double BLOCK_FACTOR = 0.9;
    private const float INIT_BLOCK_CHANCE = 0.14f;
    private const float LEVEL_BLOCK_CHANCE = 0.055f;

    public SkillDataBaseBlock()
    {
        nameKey = "SKILL_NAME_BLOCK";
        descKey = "SKILL_DESC_BLOCK";
        requiredHeroLevel = 3;
        maxLevel = 6;
    }

    public float GetChance(int level) => INIT_BLOCK_CHANCE + LEVEL_BLOCK_CHANCE * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataBlock
        {
            id = BuffIds.Block,
            isPermenant = true,
            damageBlockFactor = BLOCK_FACTOR,
            chance = GetChance(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetChance(level)), withSteps, Percent(LEVEL_BLOCK_CHANCE)),
        Amount(Percent(BLOCK_FACTOR)));
}
