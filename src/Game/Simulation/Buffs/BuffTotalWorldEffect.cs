namespace Simulation;

/// <summary>
/// What all buffs give to a whole world, rebuilt from neutral values at every step. It holds zeros until its first Init.
/// TE means the same as in <see cref="BuffTotalUnitEffect"/>.
/// </summary>
public class BuffTotalWorldEffect
{
    public double heroHealthMaxFactorTE;
    public double goldFactor;
    public double goldFactorTE;
    public double goldChestFactor;
    public float chestChanceAdd;
    public double heroDamageFactor;
    public double heroDamageFactorTE;
    public double heroDamageTakenFactor;
    public double heroHealFactor;
    public float heroSkillCoolFactor;
    public float heroUltiCoolFactor;
    public float heroUltiCooldownMaxFactor;
    public double totemDamageAdd;
    public double totemDamageTEFactor;
    public double goldBoostFactor;
    public float critChanceAdd;
    public float reviveSpeed;
    public float reviveTimeFactor;
    public double upgradeCostFactorTE;
    public double damageNonCritFactor;
    public float allUnitsDodgeChanceAdd;
    public bool noGoldDrop;
    public float enemyAttackSpeedAdd;
    public double enemyDamageFactor;
    public double enemiesRegenAdd;
    public double heroesRegenAdd;
    public float constantHeroReviveTime;

    public void Init()
    {
        heroHealthMaxFactorTE = 1;
        goldFactor = 1;
        goldFactorTE = 1;
        goldChestFactor = 1;
        chestChanceAdd = 0;
        heroDamageFactor = 1;
        heroDamageFactorTE = 1;
        heroDamageTakenFactor = 1;
        heroHealFactor = 1;
        heroSkillCoolFactor = 1;
        heroUltiCoolFactor = 1;
        heroUltiCooldownMaxFactor = 1;
        totemDamageAdd = 0;
        totemDamageTEFactor = 1;
        goldBoostFactor = 1;
        critChanceAdd = 0;
        reviveSpeed = 1;
        reviveTimeFactor = 1;
        upgradeCostFactorTE = 1;
        damageNonCritFactor = 1;
        allUnitsDodgeChanceAdd = 0;
        noGoldDrop = false;
        enemyAttackSpeedAdd = 0;
        enemyDamageFactor = 1;
        enemiesRegenAdd = 0;
        heroesRegenAdd = 0;
        constantHeroReviveTime = 0;
    }
}
