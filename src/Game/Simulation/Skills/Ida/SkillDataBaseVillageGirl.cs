/*
 * Grants the permanent BuffDataVillageGirl, which raises the hero's heat limit and overcool factor
 * by one shared amount that depends on the skill level.
 */
namespace Simulation;

public class SkillDataBaseVillageGirl : SkillPassiveDataBase
{
    private const float INITIAL_HEAT_MAX_ADD = 0.25f;
    private const float LEVEL_HEAT_MAX_ADD = 0.15f;

    public SkillDataBaseVillageGirl()
    {
        nameKey = "SKILL_NAME_VILLAGE_GIRL";
        descKey = "SKILL_DESC_VILLAGE_GIRL";
        requiredHeroLevel = 3;
        maxLevel = 4;
    }

    /// <summary>
    /// Level 0 gives 0.25 and level 3 gives 0.15 * 3 + 0.25 = 0.70; the description shows only this
    /// number, though the buff applies it to two factors.
    /// </summary>
    public float GetHeatMaxAdd(int level) => LEVEL_HEAT_MAX_ADD * level + INITIAL_HEAT_MAX_ADD;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataVillageGirl
        {
            id = BuffIds.VillageGirl,
            isPermenant = true,
            heatMaxAdd = GetHeatMaxAdd(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetHeatMaxAdd(level)), withSteps, Percent(LEVEL_HEAT_MAX_ADD)));
}
