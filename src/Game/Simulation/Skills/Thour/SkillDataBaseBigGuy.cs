/*
 * Defines a passive skill whose permanent BuffDataBigGuy cuts a dead hero's revival wait with each
 * hit the owner takes.
 */
namespace Simulation;

public class SkillDataBaseBigGuy : SkillPassiveDataBase
{
    private const float INITIAL_REVIVE_TIME_RED = 0.3f;
    private const float LEVEL_REVIVE_TIME_RED = 0.3f;

    public SkillDataBaseBigGuy()
    {
        nameKey = "SKILL_NAME_BIG_GUY";
        descKey = "SKILL_DESC_BIG_GUY";
        requiredHeroLevel = 11;
        maxLevel = 9;
    }

    /// <summary>
    /// Seconds per hit, from 0.3 at level 0 to 3 at level 9. The buff stops the wait at 0, so a
    /// larger cut than the time left does no harm.
    /// </summary>
    public float GetReviveTimeRed(int level) => LEVEL_REVIVE_TIME_RED * level + INITIAL_REVIVE_TIME_RED;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataBigGuy
        {
            id = BuffIds.BigGuy,
            isPermenant = true,
            reviveDecPerHit = GetReviveTimeRed(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(PreciseSeconds(GetReviveTimeRed(level)), withSteps, PreciseSeconds(LEVEL_REVIVE_TIME_RED), " +("));
}
