/*
 * Grants a permanent buff whose cooldownDecrease, in seconds, grows with the level; the text names
 * the Kamikaze skill beside it. SetLevel and Describe both take the number from GetDuration, so a
 * change there moves effect and text together.
 */
namespace Simulation;

public class SkillDataBaseFuelThemUp : SkillPassiveDataBase
{
    private const float INITIAL_DUR = 13f;
    private const float LEVEL_DUR = 8f;

    public SkillDataBaseFuelThemUp()
    {
        nameKey = "SKILL_NAME_FUEL_THEM_UP";
        descKey = "SKILL_DESC_FUEL_THEM_UP";
        requiredHeroLevel = 11;
        maxLevel = 5;
    }

    /// <summary>
    /// 13 s at level 0, 5 * 8 + 13 = 53 s at level 5.
    /// </summary>
    public float GetDuration(int level) => level * LEVEL_DUR + INITIAL_DUR;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataFuelThemUp
        {
            id = BuffIds.FuelThemUp,
            isPermenant = true,
            isStackable = true,
            cooldownDecrease = GetDuration(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(LM.Get("SKILL_NAME_KAMIKAZE")),
        Amount(Seconds(GetDuration(level)), withSteps, Seconds(LEVEL_DUR)));
}
