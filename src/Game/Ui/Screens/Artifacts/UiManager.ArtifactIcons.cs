using Engine.Drawing;

namespace Ui;

public partial class UiManager
{
    /// <summary>An artifact's sign: that of its kind, and for a mythical one that of its effect.</summary>
    public static Picture? GetEffectTypeSprite(ArtifactEffectCategory category, Type effectType) => category switch
    {
        ArtifactEffectCategory.HERO => UiData.inst.spriteArtifactIconHero,
        ArtifactEffectCategory.RING => UiData.inst.spriteArtifactIconTotem,
        ArtifactEffectCategory.UTILITY => UiData.inst.spriteArtifactIconUtility,
        ArtifactEffectCategory.GOLD => UiData.inst.spriteArtifactIconGold,
        ArtifactEffectCategory.ENERGY => UiData.inst.spriteArtifactIconEnergy,
        ArtifactEffectCategory.HEALTH => UiData.inst.spriteArtifactIconHealth,
        ArtifactEffectCategory.MYTH => GetMythicalSprite(UiData.inst, effectType),
        _ => throw new NotImplementedException(),
    };

    private static Picture? GetMythicalSprite(UiData d, Type effect) => effect switch
    {
        { Name: nameof(ArtifactEffectAllDamageFromQP) } => d.spriteArtifactIconMythDpsMatter,
        { Name: nameof(ArtifactEffectArtifactEfficiency) } => d.spriteArtifactIconMythOldCrucible,
        { Name: nameof(ArtifactEffectFreeUpgrade) } => d.spriteArtifactIconMythFreeExploiter,
        { Name: nameof(ArtifactEffectGearMultiplier) } => d.spriteArtifactIconMythCustomTailor,
        { Name: nameof(ArtifactEffectHeroHealthFromQP) } => d.spriteArtifactIconMythLifeBoat,
        { Name: nameof(ArtifactEffectIdleGoldGain) } => d.spriteArtifactIconMythAutoTransmuter,
        { Name: nameof(ArtifactEffectIncreasedQPCap) } => d.spriteArtifactIconMythPerfectQuasi,
        { Name: nameof(ArtifactEffectSkipStageChance) } => d.spriteArtifactIconMythBrokenTeleporter,
        { Name: nameof(ArtifactEffectTotemUltraCrit) } => d.spriteArtifactIconMythHalfRing,
        { Name: nameof(ArtifactEffectTreasureRaid) } => d.spriteArtifactIconMythGoblinLure,
        { Name: nameof(ArtifactEffectAutoUpgrade) } => d.spriteArtifactIconMythLazyFinger,
        { Name: nameof(ArtifactEffectQualityPoint) } => d.spriteArtifactIconMythShinyObject,
        { Name: nameof(ArtifactEffectPowerupNonCritDamage) } => d.spriteArtifactIconMythPowerupCritChance,
        { Name: nameof(ArtifactEffectPowerupCooldown) } => d.spriteArtifactIconMythPowerupCooldown,
        { Name: nameof(ArtifactEffectPowerupRevive) } => d.spriteArtifactIconMythPowerupRevive,
        { Name: nameof(ArtifactEffectBodilyHarm) } => d.spriteArtifactIconMythBodilyHarm,
        { Name: nameof(ArtifactEffectChapmionsBounty) } => d.spriteArtifactIconMythChampionsBounty,
        { Name: nameof(ArtifactEffectCorpusImperium) } => d.spriteArtifactIconMythCorpusImperium,
        _ => null,
    };
}
