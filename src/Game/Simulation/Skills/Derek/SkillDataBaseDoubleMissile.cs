/*
 * Gives a permanent buff that may launch a copy alongside a projectile. GetChance sets the odds,
 * which BuffDataDoubleMissile rolls for each projectile reported to it, and Describe shows the
 * same value.
 */
namespace Simulation;

public class SkillDataBaseDoubleMissile : SkillPassiveDataBase
{
    private const float INITIAL_CHANCE = 0.4f;
    private const float LEVEL_CHANCE = 0.1f;

    public SkillDataBaseDoubleMissile()
    {
        nameKey = "SKILL_NAME_DOUBLE_MISSILE";
        descKey = "SKILL_DESC_DOUBLE_MISSILE";
        requiredHeroLevel = 10;
        maxLevel = 3;
    }

    /// <summary>
    /// 0.4 at level 0, 3 * 0.1 + 0.4 = 0.7 at level 3.
    /// </summary>
    public float GetChance(int level) => level * LEVEL_CHANCE + INITIAL_CHANCE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataDoubleMissile
        {
            id = BuffIds.DoubleMissile,
            isPermenant = true,
            chance = GetChance(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetChance(level)), withSteps, Percent(LEVEL_CHANCE)));
}
