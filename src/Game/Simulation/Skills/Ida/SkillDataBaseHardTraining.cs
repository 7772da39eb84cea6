/*
 * Grants the permanent BuffDataHardTraining, which shortens the cooldown of SkillDataBaseShockWave
 * on hits made outside skill use, by an amount set from the level.
 */
namespace Simulation;

public class SkillDataBaseHardTraining : SkillPassiveDataBase
{
    private const float INITIAL_CD_DEC = 0.3f;
    private const float LEVEL_CD_DEC = 0.1f;

    public SkillDataBaseHardTraining()
    {
        nameKey = "SKILL_NAME_HARD_TRAINING";
        descKey = "SKILL_DESC_HARD_TRAINING";
        requiredHeroLevel = 3;
        maxLevel = 5;
    }

    /// <summary>
    /// Seconds taken off per hit: level 0 gives 0.3 and level 2 gives 0.1 * 2 + 0.3 = 0.5.
    /// </summary>
    public float GetCooldownDec(int level) => LEVEL_CD_DEC * level + INITIAL_CD_DEC;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataHardTraining
        {
            id = BuffIds.HardTraining,
            isPermenant = true,
            isStackable = true,
            cooldownDecrease = GetCooldownDec(level),
        };

    /// <summary>
    /// The name comes from the key that SkillDataBaseShockWave sets as its own.
    /// </summary>
    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(LM.Get("SKILL_NAME_SHOCK_WAVE")),
        Amount(PreciseSeconds(GetCooldownDec(level)), withSteps, PreciseSeconds(LEVEL_CD_DEC)));
}
