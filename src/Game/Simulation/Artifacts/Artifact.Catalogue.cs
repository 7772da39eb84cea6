namespace Simulation;

// One example of every kind of effect. A stored seed picks by position, so the order must never change.
public partial class Artifact
{
    private static readonly List<ArtifactEffect> allEffects =
    [
        new ArtifactEffectDamage(), new ArtifactEffectGold(), new ArtifactEffectDamageHero(), new ArtifactEffectHealthHero(),
        new ArtifactEffectDamageTotem(), new ArtifactEffectBossTime(), new ArtifactEffectChestChance(),
        new ArtifactEffectCostHeroUpgrade(), new ArtifactEffectCostTotemUpgrade(), new ArtifactEffectCritChanceHero(),
        new ArtifactEffectCritChanceTotem(), new ArtifactEffectCritFactorHero(), new ArtifactEffectCritFactorTotem(),
        new ArtifactEffectDamageHeroSkill(), new ArtifactEffectDamageHeroNonSkill(), new ArtifactEffectDroneSpawnRate(),
        new ArtifactEffectEpicBossDropMythstone(), new ArtifactEffectFreePackCooldown(), new ArtifactEffectGoldBoss(),
        new ArtifactEffectGoldChest(), new ArtifactEffectGoldMultTenChance(), new ArtifactEffectGoldOffline(),
        new ArtifactEffectHealthBoss(), new ArtifactEffectHeroLevelReqForSkill(), new ArtifactEffectReviveTime(),
        new ArtifactEffectUltiCooldown(), new ArtifactEffectWaveSkipChance(), new ArtifactEffectPrestigeMyth(),
        new ArtifactEffectAutoTapTime(), new ArtifactEffectAutoTapCount(), new ArtifactEffectGoldBagCount(),
        new ArtifactEffectGoldBagValue(), new ArtifactEffectTimeWarpCount(), new ArtifactEffectTimeWarpSpeed(),
        new ArtifactEffectTimeWarpDuration(), new ArtifactEffectQuickWaveAfterBoss(), new ArtifactEffectFastSpawn(),
        new ArtifactEffectHealthEnemy(), new ArtifactEffectDamageEnemy(), new ArtifactEffectDamageBoss(),
        new ArtifactEffectShieldCount(), new ArtifactEffectShieldDuration(), new ArtifactEffectHorseshoeCount(),
        new ArtifactEffectHorseshoeDuration(), new ArtifactEffectHorseshoeValue(), new ArtifactEffectDestructionCount(),
    ];

    private static readonly List<ArtifactEffect> limitedEffects = allEffects.FindAll(effect => effect.IsLimited());
    private static readonly List<ArtifactEffect> unlimitedEffects = allEffects.FindAll(effect => !effect.IsLimited());

    private static readonly List<ArtifactEffectMythical> legendaryPlusEffects =
    [
        new ArtifactEffectSkipStageChance(), new ArtifactEffectHeroHealthFromQP(), new ArtifactEffectTreasureRaid(),
        new ArtifactEffectIncreasedQPCap(), new ArtifactEffectGearMultiplier(), new ArtifactEffectTotemUltraCrit(),
        new ArtifactEffectAllDamageFromQP(), new ArtifactEffectFreeUpgrade(), new ArtifactEffectArtifactEfficiency(),
        new ArtifactEffectIdleGoldGain(), new ArtifactEffectAutoUpgrade(), new ArtifactEffectQualityPoint(),
        new ArtifactEffectPowerupNonCritDamage(), new ArtifactEffectPowerupCooldown(), new ArtifactEffectPowerupRevive(),
        new ArtifactEffectBodilyHarm(), new ArtifactEffectChapmionsBounty(), new ArtifactEffectCorpusImperium(),
    ];

    private static readonly ArtifactEffect[] effectsByType =
        [.. allEffects.Concat(legendaryPlusEffects).OrderBy(effect => effect.GetEffectTypeSelf())];

    /// <summary>The example of a kind, for its texts and category; copy it to get an effect of one's own.</summary>
    public static ArtifactEffect GetEffect(ArtifactEffectType type) =>
        type >= 0 && (int)type < effectsByType.Length ? effectsByType[(int)type] : throw new NotImplementedException($"Artifact effect {type}");

    public static bool IsEffectLimited(ArtifactEffectType type) => !unlimitedEffects.Exists(effect => effect.GetEffectTypeSelf() == type);

    public static bool IsArtifactEffectIsLegendary(ArtifactEffectType type) => GetEffect(type) is ArtifactEffectMythical;
}
