/*
 * Defines a passive skill that installs a permanent buff built from a chance and a damage
 * multiplier, both rising with the level.
 */
namespace Simulation;

public class SkillDataBaseMark : SkillPassiveDataBase
{
    private const float CHANCE_BASE = 0.14f;
    private const float CHANCE_LEVEL = 0.02f;
    private const double DMG_BASE = 0.9;
    private const double DMG_LEVEL = 0.2;

    public SkillDataBaseMark()
    {
        nameKey = "SKILL_NAME_MARK";
        descKey = "SKILL_DESC_MARK";
        requiredHeroLevel = 4;
        maxLevel = 8;
    }

    /// <summary>
    /// A fraction of 1, from 0.14 at level 0 to 0.30 at level 8.
    /// </summary>
    public float GetChance(int level) => CHANCE_BASE + CHANCE_LEVEL * level;

    /// <summary>
    /// This is the bonus alone, as Describe shows it. SetLevel adds 1 to make a multiplier, so 0.9
    /// at level 0 becomes 1.9, and 2.5 at level 8 becomes 3.5.
    /// </summary>
    public double GetDamageBonus(int level) => DMG_LEVEL * level + DMG_BASE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataMark(GetChance(level), GetDamageBonus(level) + 1)
        {
            id = BuffIds.Mark,
            isPermenant = true,
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetChance(level)), withSteps, Percent(CHANCE_LEVEL)),
        Amount(Percent(GetDamageBonus(level)), withSteps, Percent(DMG_LEVEL)));
}
