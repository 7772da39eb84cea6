/*
 * Gives a permanent buff that may clear the cooldown of SkillDataBaseOutOfControl when a new wave
 * starts. The level sets the chance that BuffDataForgetful rolls, and Describe names the affected
 * skill next to it.
 */
namespace Simulation;

public class SkillDataBaseForgetful : SkillPassiveDataBase
{
    private const float INITIAL_CHANCE = 0.05f;
    private const float LEVEL_CHANCE = 0.025f;

    public SkillDataBaseForgetful()
    {
        nameKey = "SKILL_NAME_FORGETFUL";
        descKey = "SKILL_DESC_FORGETFUL";
        requiredHeroLevel = 6;
        maxLevel = 8;
    }

    /// <summary>
    /// 0.05 at level 0, 8 * 0.025 + 0.05 = 0.25 at level 8.
    /// </summary>
    public float GetChance(int level) => level * LEVEL_CHANCE + INITIAL_CHANCE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataForgetful
        {
            id = BuffIds.Forgetful,
            isPermenant = true,
            chance = GetChance(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetChance(level)), withSteps, Percent(LEVEL_CHANCE)),
        Amount(LM.Get("SKILL_NAME_OUT_OF_CONTROL")));
}
