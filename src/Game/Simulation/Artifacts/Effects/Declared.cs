namespace Simulation;

// First declarations of the effect classes; each moves to a file of its own when it is filled.

public class ArtifactEffectBossTime : ArtifactEffect
{
    public float amount;
}

public class ArtifactEffectChestChance : ArtifactEffect
{
    public float amount;
}

public class ArtifactEffectCostHeroUpgrade : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectCostTotemUpgrade : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectCritChanceHero : ArtifactEffect
{
    public float amount;
}

public class ArtifactEffectCritChanceTotem : ArtifactEffect
{
    public float amount;
}

public class ArtifactEffectCritFactorHero : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectCritFactorTotem : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectDamage : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectDamageHero : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectDamageHeroSkill : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectDamageTotem : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectDroneSpawnRate : ArtifactEffect
{
    public float amount;
}

public class ArtifactEffectEpicBossDropMythstone : ArtifactEffect
{
    public int amount;
}

public class ArtifactEffectFreePackCooldown : ArtifactEffect
{
    public float amount;
}

public class ArtifactEffectGold : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectGoldBoss : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectGoldChest : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectGoldMultTenChance : ArtifactEffect
{
    public float amount;
}

public class ArtifactEffectGoldOffline : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectHealthBoss : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectHealthHero : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectHeroLevelReqForSkill : ArtifactEffect
{
    public int amount;
}

public class ArtifactEffectReviveTime : ArtifactEffect
{
    public float amount;
}

public class ArtifactEffectUltiCooldown : ArtifactEffect
{
    public float amount;
}

public class ArtifactEffectWaveSkipChance : ArtifactEffect
{
    public float amount;
}

public class ArtifactEffectPrestigeMyth : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectAutoTapTime : ArtifactEffect
{
    public float amount;
}

public class ArtifactEffectAutoTapCount : ArtifactEffect
{
    public int amount;
}

public class ArtifactEffectGoldBagCount : ArtifactEffect
{
    public int amount;
}

public class ArtifactEffectTimeWarpCount : ArtifactEffect
{
    public int amount;
}

public class ArtifactEffectGoldBagValue : ArtifactEffect
{
    public float amount;
}

public class ArtifactEffectTimeWarpSpeed : ArtifactEffect
{
    public float amount;
}

public class ArtifactEffectTimeWarpDuration : ArtifactEffect
{
    public float amount;
}

public class ArtifactEffectQuickWaveAfterBoss : ArtifactEffect
{
    public float amount;
}

public class ArtifactEffectTotemUltraCrit : ArtifactEffectMythical;

public class ArtifactEffectSkipStageChance : ArtifactEffectMythical;

public class ArtifactEffectHeroHealthFromQP : ArtifactEffectMythical;

public class ArtifactEffectFastSpawn : ArtifactEffect
{
    public int amount;
}

public class ArtifactEffectTreasureRaid : ArtifactEffectMythical;

public class ArtifactEffectIncreasedQPCap : ArtifactEffectMythical;

public class ArtifactEffectHealthEnemy : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectDamageEnemy : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectDamageBoss : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectGearMultiplier : ArtifactEffectMythical
{
    /// <summary>What it adds right now to the bonuses of all gears; written when the totals are built.</summary>
    public static double totalDamageBonus;
    public static double totalHealthBonus;
    public static double totalGoldBonus;
}

public class ArtifactEffectAllDamageFromQP : ArtifactEffectMythical;

public class ArtifactEffectFreeUpgrade : ArtifactEffectMythical;

public class ArtifactEffectArtifactEfficiency : ArtifactEffectMythical;

public class ArtifactEffectIdleGoldGain : ArtifactEffectMythical;

public class ArtifactEffectAutoUpgrade : ArtifactEffectMythical;

public class ArtifactEffectQualityPoint : ArtifactEffectMythical;

public class ArtifactEffectPowerupNonCritDamage : ArtifactEffectMythical;

public class ArtifactEffectPowerupCooldown : ArtifactEffectMythical;

public class ArtifactEffectPowerupRevive : ArtifactEffectMythical;

public class ArtifactEffectDamageHeroNonSkill : ArtifactEffect
{
    public double amount;
}

public class ArtifactEffectBodilyHarm : ArtifactEffectMythical;

public class ArtifactEffectChapmionsBounty : ArtifactEffectMythical;

public class ArtifactEffectCorpusImperium : ArtifactEffectMythical;

public class ArtifactEffectShieldCount : ArtifactEffect
{
    public int amount;
}

public class ArtifactEffectShieldDuration : ArtifactEffect
{
    public float amount;
}

public class ArtifactEffectHorseshoeCount : ArtifactEffect
{
    public int amount;
}

public class ArtifactEffectHorseshoeDuration : ArtifactEffect
{
    public float amount;
}

public class ArtifactEffectHorseshoeValue : ArtifactEffect
{
    public float amount;
}

public class ArtifactEffectDestructionCount : ArtifactEffect
{
    public int amount;
}
