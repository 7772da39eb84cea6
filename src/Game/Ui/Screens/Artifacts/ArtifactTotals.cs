namespace Ui;

/// <summary>What all artifacts give together, and whether more would still count.</summary>
internal static class ArtifactTotals
{
    /// <summary>The sum is measured a little below its limit, since amounts are rounded.</summary>
    public static (double Amount, bool IsFull) Get(ArtifactEffectType type, UniversalTotalBonus bonus) => type switch
    {
        ArtifactEffectType.BossTime => Added(bonus.bossTimeAdd, 89.55),
        ArtifactEffectType.ChestChance => Added(bonus.chestChanceFactor - 1f, 3.98),
        ArtifactEffectType.CostHeroUpgrade => Taken(bonus.costHeroUpgradeFactor, 0.8955),
        ArtifactEffectType.CostTotemUpgrade => Taken(bonus.costTotemUpgradeFactor, 0.8955),
        ArtifactEffectType.CritChanceHero => Added(bonus.critChanceHeroAdd, 0.398),
        ArtifactEffectType.CritChanceTotem => Added(bonus.critChanceTotemAdd, 0.398),
        ArtifactEffectType.CritFactorHero => Added(bonus.critFactorHeroAdd, 5.97),
        ArtifactEffectType.CritFactorTotem => Added(bonus.critFactorTotemAdd, 5.97),
        ArtifactEffectType.Damage => Endless(bonus.damageFactor),
        ArtifactEffectType.DamageHero => Endless(bonus.damageHeroFactor),
        ArtifactEffectType.DamageHeroSkill => Added(bonus.damageHeroSkillFactor - 1.0, 2.985),
        ArtifactEffectType.DamageTotem => Endless(bonus.damageTotemFactor),
        ArtifactEffectType.DroneSpawnRate => Added(bonus.droneSpawnRateFactor - 1f, 1.99),
        ArtifactEffectType.EpicBossDropMythstone => Counted(bonus.epicBossDropMythstonesAdd, 299),
        ArtifactEffectType.FreePackCooldown => Taken(bonus.freePackCooldownFactor, 0.74625),
        ArtifactEffectType.Gold => Endless(bonus.goldFactor),
        ArtifactEffectType.GoldBoss => Added(bonus.goldBossFactor - 1.0, 4.975),
        ArtifactEffectType.GoldChest => Added(bonus.goldChestFactor - 1.0, 9.95),
        ArtifactEffectType.GoldMultTenChance => Added(bonus.goldMultTenChanceAdd, 0.995),
        ArtifactEffectType.GoldOffline => Added(bonus.goldOfflineFactor - 1.0, 7.96),
        ArtifactEffectType.HealthBoss => Taken(bonus.healthBossFactor, 0.8955),
        ArtifactEffectType.HealthHero => Endless(bonus.healthHeroFactor),
        ArtifactEffectType.HeroLevelReqForSkill => Counted(bonus.heroLevelRequiredForSkillDecrease, 7),
        ArtifactEffectType.ReviveTime => Taken(bonus.reviveTimeFactor, 0.64675),
        ArtifactEffectType.UltiCooldown => Taken(bonus.ultiCoolDownMaxFactor, 0.4975),
        ArtifactEffectType.WaveSkipChance => Added(bonus.waveSkipChanceAdd, 0.95 * 0.995),
        ArtifactEffectType.PrestigeMythstoneBonus => Added(bonus.prestigeMythFactor - 1.0, 14.925),
        ArtifactEffectType.AutoTapTime => Added(bonus.autoTapDurationAdd, 995),
        ArtifactEffectType.AutoTapCount => Counted(bonus.autoTapCountAdd, 5),
        ArtifactEffectType.GoldBagCount => Counted(bonus.goldBagCountAdd, 7),
        ArtifactEffectType.TimeWarpCount => Counted(bonus.timeWarpCountAdd, 5),
        ArtifactEffectType.GoldBagValue => Added(bonus.goldBagValueFactor - 1f, 2.985),
        ArtifactEffectType.TimeWarpSpeed => Added(bonus.timeWarpSpeedFactor - 1f, 1.99),
        ArtifactEffectType.TimeWarpDuration => Added(bonus.timeWarpDurationAdd, 298.5),
        ArtifactEffectType.QuickWaveAfterBoss => Added(bonus.afterBossDurationFactor - 1f, 1),
        ArtifactEffectType.FastSpawn => Counted(bonus.fastEnemySpawnBelow, 899),
        ArtifactEffectType.HealthEnemy => Taken(bonus.healthEnemyFactor, 0.895),
        ArtifactEffectType.DamageEnemy => Taken(bonus.damageEnemyFactor, 0.895),
        ArtifactEffectType.DamageBoss => Taken(bonus.damageBossFactor, 0.895),
        ArtifactEffectType.DamageHeroNonSkill => Added(bonus.damageHeroNonSkillFactor - 1.0, 4.975),
        ArtifactEffectType.ShieldCount => Counted(bonus.shieldCountAdd, 2),
        ArtifactEffectType.ShieldDuration => Added(bonus.shieldDurationAdd, 119.4),
        ArtifactEffectType.HorseshoeCount => Counted(bonus.horseshoeCountAdd, 5),
        ArtifactEffectType.HorseshoeDuration => Added(bonus.horseshoeDurationAdd, 597),
        ArtifactEffectType.HorseshoeValue => Added(bonus.horseshoeValueFactor - 1f, 3.98),
        ArtifactEffectType.DestructionCount => Counted(bonus.destructionCountAdd, 3),
        _ => throw new NotImplementedException(),
    };

    private static (double, bool) Added(double amount, double full) => (amount, amount >= full);

    private static (double, bool) Counted(int amount, int lessThanFull) => (amount, amount > lessThanFull);

    /// <summary>A factor that shrinks.</summary>
    private static (double, bool) Taken(double factor, double full) => (factor - 1.0, 1.0 - factor >= full);

    private static (double, bool) Endless(double factor) => (factor - 1.0, false);
}
