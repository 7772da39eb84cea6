namespace Simulation;

/// <summary>
/// What all buffs of one unit add up to, rebuilt from neutral values at every step. It holds zeros until its first Init.
/// TE marks what the effects of trinkets give: a factor of its own beside that of all others.
/// </summary>
public class BuffTotalUnitEffect
{
    public float attackSpeedAdd;
    public double damageFactor;
    public double damageTEFactor;
    public double damageAreaFactor;
    public float damageAreaRFactor;
    public float missChanceFactor;
    public float missChanceAdd;
    public float critChanceAdd;
    public double critFactorAdd;
    public double healthMaxFactor;
    public double healthMaxFactorTE;
    public double healthRegenAdd;
    public double damageTakenFactor;
    public float dodgeChanceAdd;
    public float tauntAdd;
    public float reviveDurFactor;
    public double upgradeCostFactor;
    public double upgradeCostFactorTE;
    public float reloadSpeedAdd;
    public int weaponLoadAdd;
    public float skillCoolFactor;
    public double dropGoldFactor;
    public int totemChargeReqAdd;
    public float totemHeatFactor;
    public float totemHeatMaxAdd;
    public float totemCoolFactor;
    public float totemOverCoolFactor;
    public float totemIceManaMaxFactor;
    public float totemIceManaGatherSpeedFactor;
    public float totemIceManaUseSpeedFactor;
    public float totemIceShardReqManaFactor;
    public float heatMaxFactor;
    public float heatOvercoolFactor;
    public bool totemHasShotAuto;
    public float totemIceManaSpendSpeedFactor;
    public float reviveSpeedFactor;
    public bool totemEarthMeteoriteAuto;
    public float totemEarthDurationAdd;
    public float totemEarthTapRecharge;
    public bool totemEarthMeteoriteTap;
    public bool maxCostReductionReached;

    public void Init()
    {
        attackSpeedAdd = 0;
        damageFactor = 1;
        damageTEFactor = 1;
        damageAreaFactor = 1;
        damageAreaRFactor = 1;
        missChanceFactor = 1;
        missChanceAdd = 0;
        critChanceAdd = 0;
        critFactorAdd = 0;
        healthMaxFactor = 1;
        healthMaxFactorTE = 1;
        healthRegenAdd = 0;
        damageTakenFactor = 1;
        dodgeChanceAdd = 0;
        tauntAdd = 0;
        reviveDurFactor = 1;
        upgradeCostFactor = 1;
        upgradeCostFactorTE = 1;
        reloadSpeedAdd = 0;
        weaponLoadAdd = 0;
        skillCoolFactor = 1;
        dropGoldFactor = 1;
        totemChargeReqAdd = 0;
        totemHeatFactor = 1;
        totemHeatMaxAdd = 0;
        totemCoolFactor = 1;
        totemOverCoolFactor = 1;
        totemIceManaMaxFactor = 1;
        totemIceManaGatherSpeedFactor = 1;
        totemIceManaUseSpeedFactor = 1;
        totemIceShardReqManaFactor = 1;
        heatMaxFactor = 1;
        heatOvercoolFactor = 1;
        totemHasShotAuto = false;
        totemIceManaSpendSpeedFactor = 1;
        reviveSpeedFactor = 1;
        totemEarthMeteoriteAuto = false;
        totemEarthDurationAdd = 0;
        totemEarthTapRecharge = 0;
        totemEarthMeteoriteTap = false;
        maxCostReductionReached = false;
    }
}
