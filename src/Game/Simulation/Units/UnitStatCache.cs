namespace Simulation;

/// <summary>A unit's stats of the current step, made of its data, its buffs, the world's buffs and the account's bonuses.</summary>
public class UnitStatCache
{
    // However short a revive is made, a hero stays down this long.
    private const float REVIVE_DUR_MIN = 8f;

    public float attackSpeed;
    public double damage;
    public double damageAreaFactor;
    public float damageAreaRFactor;
    public float missChance;
    public float critChance;
    public double critFactor;
    public double healthMax;
    public double healthRegen;
    public double damageTakenFactor;
    public double extraDamageTakenFromHeroesFactor;
    public float dodgeChance;
    public double goldToDrop;
    public float reviveDur;
    public double upgradeCostFactor;
    public float skillCoolFactor;
    public float reloadSpeed;
    public int weaponLoadExtra;
    public int totemChargeReq;
    public float totemHeatMax;
    public float totemHeatPerFire;
    public float totemCoolSpeed;
    public float totemOverCoolSpeed;
    public float totemIceManaMax;
    public float totemIceManaGatherSpeed;
    public float totemIceManaUseSpeed;
    public float totemIceShardReqMana;
    public double damageAdded;
    public double damageNonAdded;

    public void UpdateHero(
        HeroData data,
        BuffTotalUnitEffect buffUnitEffect,
        BuffTotalWorldEffect buffWorldEffect,
        UniversalTotalBonus universalBonus,
        ChallengeUpgradesTotal challengeUpgradesTotal)
    {
        attackSpeed = 1f + buffUnitEffect.attackSpeedAdd;
        damage = data.damage * challengeUpgradesTotal.heroDamageFactor
            * buffUnitEffect.damageFactor * buffUnitEffect.damageTEFactor
            * buffWorldEffect.heroDamageFactor * buffWorldEffect.heroDamageFactorTE
            * (universalBonus.damageFactor + universalBonus.damageHeroFactor - 1)
            * universalBonus.charmDamageFactor * universalBonus.mineDamageFactor
            * buffWorldEffect.damageNonCritFactor * universalBonus.damageHeroNonSkillFactor;
        healthMax = data.healthMax * challengeUpgradesTotal.healthFactor
            * buffUnitEffect.healthMaxFactor * buffUnitEffect.healthMaxFactorTE
            * universalBonus.healthHeroFactor * universalBonus.charmHealthFactor * universalBonus.mineHealthFactor
            * buffWorldEffect.heroHealthMaxFactorTE;
        upgradeCostFactor = universalBonus.costHeroUpgradeFactor
            * buffUnitEffect.upgradeCostFactor * buffUnitEffect.upgradeCostFactorTE * buffWorldEffect.upgradeCostFactorTE;
        damageAreaFactor = buffUnitEffect.damageAreaFactor;
        damageAreaRFactor = buffUnitEffect.damageAreaRFactor;
        missChance = data.GetMissChance() * buffUnitEffect.missChanceFactor + buffUnitEffect.missChanceAdd;
        critChance = data.critChance + buffUnitEffect.critChanceAdd + universalBonus.critChanceHeroAdd + buffWorldEffect.critChanceAdd;
        critFactor = (data.critFactor + buffUnitEffect.critFactorAdd + universalBonus.critFactorHeroAdd) / buffWorldEffect.damageNonCritFactor;
        healthRegen = (data.healthRegen + buffUnitEffect.healthRegenAdd + buffWorldEffect.heroesRegenAdd) * buffWorldEffect.heroHealFactor;
        damageTakenFactor = data.damageTakenFactor * buffUnitEffect.damageTakenFactor * buffWorldEffect.heroDamageTakenFactor;
        dodgeChance = data.dodgeChance + buffUnitEffect.dodgeChanceAdd + buffWorldEffect.allUnitsDodgeChanceAdd;
        float reviveTime = buffWorldEffect.constantHeroReviveTime > 0f ? buffWorldEffect.constantHeroReviveTime : data.durRevive;
        reviveDur = Math.Max(
            REVIVE_DUR_MIN,
            reviveTime * buffUnitEffect.reviveDurFactor * universalBonus.reviveTimeFactor * buffWorldEffect.reviveTimeFactor);
        skillCoolFactor = buffUnitEffect.skillCoolFactor * buffWorldEffect.heroSkillCoolFactor;
        reloadSpeed = 1f + buffUnitEffect.reloadSpeedAdd;
        weaponLoadExtra = buffUnitEffect.weaponLoadAdd;
    }

    public void UpdateEnemyRegular(
        EnemyData data,
        BuffTotalUnitEffect buffUnitEffect,
        BuffTotalWorldEffect buffWorldEffect,
        UniversalTotalBonus universalBonus)
    {
        UpdateEnemyBase(data, buffUnitEffect, buffWorldEffect, universalBonus);
        damage = data.damage * buffUnitEffect.damageFactor * buffUnitEffect.damageTEFactor
            * buffWorldEffect.enemyDamageFactor * universalBonus.damageEnemyFactor;
        healthMax = data.healthMax * buffUnitEffect.healthMaxFactor * universalBonus.healthEnemyFactor;
    }

    /// <summary>The world's enemy damage does not touch bosses.</summary>
    public void UpdateEnemyBoss(
        EnemyData data,
        BuffTotalUnitEffect buffUnitEffect,
        BuffTotalWorldEffect buffWorldEffect,
        UniversalTotalBonus universalBonus)
    {
        UpdateEnemyBase(data, buffUnitEffect, buffWorldEffect, universalBonus);
        damage = data.damage * buffUnitEffect.damageFactor * buffUnitEffect.damageTEFactor * universalBonus.damageBossFactor;
        healthMax = data.healthMax * buffUnitEffect.healthMaxFactor * universalBonus.healthBossFactor;
        goldToDrop *= universalBonus.goldBossFactor;
    }

    private void UpdateEnemyBase(
        EnemyData data,
        BuffTotalUnitEffect buffUnitEffect,
        BuffTotalWorldEffect buffWorldEffect,
        UniversalTotalBonus universalBonus)
    {
        attackSpeed = 1f + buffUnitEffect.attackSpeedAdd + buffWorldEffect.enemyAttackSpeedAdd;
        damageAreaFactor = buffUnitEffect.damageAreaFactor;
        damageAreaRFactor = buffUnitEffect.damageAreaRFactor;
        critChance = data.critChance + buffUnitEffect.critChanceAdd;
        critFactor = data.critFactor + buffUnitEffect.critFactorAdd;
        healthRegen = data.healthRegen + buffUnitEffect.healthRegenAdd + buffWorldEffect.enemiesRegenAdd;
        damageTakenFactor = data.damageTakenFactor * buffUnitEffect.damageTakenFactor;
        dodgeChance = data.dodgeChance + buffUnitEffect.dodgeChanceAdd + buffWorldEffect.allUnitsDodgeChanceAdd;
        missChance = data.GetMissChance() * buffUnitEffect.missChanceFactor + buffUnitEffect.missChanceAdd;
        extraDamageTakenFromHeroesFactor = universalBonus.extraDamageTakenFromHeroesFactor;
        goldToDrop = data.goldToDrop * buffUnitEffect.dropGoldFactor
            * universalBonus.goldFactor * universalBonus.charmGoldFactor * universalBonus.mineGoldFactor;
    }

    public void UpdateTotem(
        TotemData data,
        BuffTotalUnitEffect buffUnitEffect,
        BuffTotalWorldEffect buffWorldEffect,
        UniversalTotalBonus universalBonus,
        ChallengeUpgradesTotal challengeUpgradesTotal)
    {
        attackSpeed = 1f + buffUnitEffect.attackSpeedAdd;
        damageNonAdded = data.damage * challengeUpgradesTotal.totemDamageFactor
            * buffUnitEffect.damageFactor * buffWorldEffect.totemDamageTEFactor
            * (universalBonus.damageFactor + universalBonus.damageTotemFactor - 1)
            * universalBonus.mineDamageFactor * buffWorldEffect.damageNonCritFactor;
        damageAdded = buffWorldEffect.totemDamageAdd * buffWorldEffect.totemDamageTEFactor;
        damage = damageNonAdded + damageAdded;
        damageAreaFactor = buffUnitEffect.damageAreaFactor;
        damageAreaRFactor = buffUnitEffect.damageAreaRFactor;
        critChance = data.critChance + buffUnitEffect.critChanceAdd + universalBonus.critChanceTotemAdd + buffWorldEffect.critChanceAdd;
        critFactor = (data.critFactor + buffUnitEffect.critFactorAdd + universalBonus.critFactorTotemAdd) / buffWorldEffect.damageNonCritFactor;
        upgradeCostFactor = universalBonus.costTotemUpgradeFactor * buffUnitEffect.upgradeCostFactor * buffWorldEffect.upgradeCostFactorTE;
    }

    public void UpdateTotemFire(
        TotemDataFire data,
        BuffTotalUnitEffect buffUnitEffect,
        BuffTotalWorldEffect buffWorldEffect,
        UniversalTotalBonus universalBonus,
        ChallengeUpgradesTotal challengeUpgradesTotal)
    {
        UpdateTotem(data, buffUnitEffect, buffWorldEffect, universalBonus, challengeUpgradesTotal);
        totemHeatMax = data.GetHeatMax() + buffUnitEffect.totemHeatMaxAdd;
        totemHeatPerFire = data.GetHeatPerFire() * buffUnitEffect.totemHeatFactor;
        totemCoolSpeed = data.GetCoolSpeed() * buffUnitEffect.totemCoolFactor;
        totemOverCoolSpeed = data.GetOverCoolSpeed() * buffUnitEffect.totemOverCoolFactor;
    }

    public void UpdateTotemIce(
        TotemDataIce data,
        BuffTotalUnitEffect buffUnitEffect,
        BuffTotalWorldEffect buffWorldEffect,
        UniversalTotalBonus universalBonus,
        ChallengeUpgradesTotal challengeUpgradesTotal)
    {
        UpdateTotem(data, buffUnitEffect, buffWorldEffect, universalBonus, challengeUpgradesTotal);
        totemIceManaMax = data.GetManaMax() * buffUnitEffect.totemIceManaMaxFactor;
        totemIceManaGatherSpeed = data.GetManaGatherSpeed() * buffUnitEffect.totemIceManaGatherSpeedFactor;
        totemIceManaUseSpeed = data.GetManaUseSpeed() * buffUnitEffect.totemIceManaUseSpeedFactor;
        totemIceShardReqMana = data.GetShardReqMana() * buffUnitEffect.totemIceShardReqManaFactor;
    }

    public void UpdateTotemLightning(
        TotemDataLightning data,
        BuffTotalUnitEffect buffUnitEffect,
        BuffTotalWorldEffect buffWorldEffect,
        UniversalTotalBonus universalBonus,
        ChallengeUpgradesTotal challengeUpgradesTotal)
    {
        UpdateTotem(data, buffUnitEffect, buffWorldEffect, universalBonus, challengeUpgradesTotal);
        totemChargeReq = data.GetChargeReq() + buffUnitEffect.totemChargeReqAdd;
    }

    public void UpdateTotemEarth(
        TotemDataEarth data,
        BuffTotalUnitEffect buffUnitEffect,
        BuffTotalWorldEffect buffWorldEffect,
        UniversalTotalBonus universalBonus,
        ChallengeUpgradesTotal challengeUpgradesTotal) =>
        UpdateTotem(data, buffUnitEffect, buffWorldEffect, universalBonus, challengeUpgradesTotal);
}
