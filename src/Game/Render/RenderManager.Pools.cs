using Engine.Scene;

namespace Render;

// One pool for each kind of view.
public partial class RenderManager
{
    private RenderPoolSpineAnim
        poolHoratio, poolThour, poolIda, poolKindLenny, poolDerek, poolSheela, poolBomberman, poolSam, poolBlindArcher, poolJim, poolTam, poolWarlock,
        poolGoblin, poolBandit, poolWolf, poolSpider, poolBat, poolElfSemiCorrupted, poolElfCorrupted, poolDwarfSemiCorrupted, poolDwarfCorrupted,
        poolHumanCorrupted, poolHumanSemiCorrupted, poolMagolies, poolChest, poolBoss, poolBossElf, poolBossHuman, poolBossMangolies, poolBossDwarf,
        poolSmoke, poolBombermanExplosion, poolDerekBookExplosion, poolMagoliesProjectileExplosion, poolGreenAppleExplosion, poolSamBottleExplosion,
        poolHitAnimation, poolEnemyDeath, poolTotemLightning, poolTotemThunderbolt, poolTotemFire, poolTotemSmoke, poolBuffAttackFast,
        poolBuffAttackSlow, poolBuffCritChance, poolBuffDamageAdd, poolBuffDamageDec, poolBuffDeath, poolBuffDefenseless, poolBuffHealthRegen,
        poolBuffImmunity, poolBuffShield, poolBuffStun, poolBuffMiss, poolBuffMark, poolBuffCritDamage, poolBuffDodgeChance, poolBuffReduceRevive,
        poolIceManaGather, poolDuck, poolAdDragon, poolProjectileTotemShard, poolProjectileDerekMeteor, poolProjectileDwarfCorrupted,
        poolProjectileMagolies, poolProjectileTotemEarth, poolProjectileTotemEarthImpact, poolProjectileTotemEarthTap,
        poolProjectileTotemEarthTapDisable, poolProjectileTotemEarthStarfall, poolProjectileTamFlare, poolProjectileGoblinSmoke,
        poolProjectileWarlockSwarm, poolProjectileWarlockAttack;

    private RenderPoolGameObject[]
        poolsDropGold, poolsDropGoldTri, poolsDropGoldSqr, poolsDropMythtone, poolsDropCredit, poolsDropToken, poolsDropScrap, poolsDropAeon,
        poolsDropCandy, poolsDropTrinketBox, poolsFlung;

    private RenderPoolGameObject
        poolDropPowerupCritChance, poolDropPowerupCooldown, poolDropPowerupRevive, poolHealthBar, poolTimeBar, poolFloaterDamage, poolTongs, poolSwoosh, poolChain, poolNote, poolPepper;

    private RenderPoolSpriteRendererContainer poolBuffTrinketEffect;
    private RenderPoolVariantSprite poolProjectileAppleAid, poolProjectileDerekBook, poolProjectileDerekMagicBall;
    private RenderPoolSmartProjectile poolProjectileBombermanFirework, poolSmartProjectileSheela, poolSmartProjectileHiltExcalibur;

    /// <summary>Shots that are one picture.</summary>
    private Dictionary<Projectile.Type, RenderPoolGameObject> projectilePools;

    /// <summary>Thrown things in the look of who throws them.</summary>
    private Dictionary<Projectile.Type, RenderPoolSmartProjectile> smartProjectilePools;

    private void CreatePools()
    {
        // One scene at a time.
        AllRenderPools.all.Clear();
        poolHoratio = Figures<SpineAnimHoratio>();
        poolThour = Figures<SpineAnimThour>();
        poolIda = Figures<SpineAnimIda>();
        poolKindLenny = Figures<SpineAnimKindLenny>();
        poolDerek = Figures<SpineAnimDerek>();
        poolSheela = Figures<SpineAnimSheela>();
        poolBomberman = Figures<SpineAnimBomberman>();
        poolSam = Figures<SpineAnimSam>();
        poolBlindArcher = Figures<SpineAnimBlindArcher>();
        poolJim = Figures<SpineAnimJim>();
        poolTam = Figures<SpineAnimTam>();
        poolWarlock = Figures<SpineAnimWarlock>();
        poolGoblin = Figures<SpineAnimGoblin>();
        poolBandit = Figures<SpineAnimBandit>();
        poolWolf = Figures<SpineAnimWolf>();
        poolSpider = Figures<SpineAnimSpider>();
        poolBat = Figures<SpineAnimBat>();
        poolElfSemiCorrupted = Figures<SpineAnimElfSemiCorrupted>();
        poolElfCorrupted = Figures<SpineAnimElfCorrupted>();
        poolDwarfSemiCorrupted = Figures<SpineAnimDwarfSemiCorrupted>();
        poolDwarfCorrupted = Figures<SpineAnimDwarfCorrupted>();
        poolHumanCorrupted = Figures<SpineAnimHumanCorrupted>();
        poolHumanSemiCorrupted = Figures<SpineAnimHumanSemiCorrupted>();
        poolMagolies = Figures<SpineAnimMagolies>();
        poolChest = Figures<SpineAnimChest>();
        poolBoss = Figures<SpineAnimBoss>();
        poolBossElf = Figures<SpineAnimBossElf>();
        poolBossHuman = Figures<SpineAnimBossHuman>();
        poolBossMangolies = Figures<SpineAnimBossMangolies>();
        poolBossDwarf = Figures<SpineAnimBossDwarf>();
        poolSmoke = Figures<SpineAnimSmoke>();
        poolBombermanExplosion = Figures<SpineAnimBombermanExplosion>();
        poolDerekBookExplosion = Figures<SpineAnimDerekBookExplosion>();
        poolMagoliesProjectileExplosion = Figures<SpineAnimMagoliesProjectileExplosion>();
        poolGreenAppleExplosion = Figures<SpineAnimGreenAppleExplosion>();
        poolSamBottleExplosion = Figures<SpineAnimSamBottleExplosion>();
        poolHitAnimation = Figures<SpineAnimHit>();
        poolEnemyDeath = Figures<SpineAnimEnemyDeath>();
        poolTotemLightning = Figures<SpineAnimTotemLightning>();
        poolTotemThunderbolt = Figures<SpineAnimTotemThunderbolt>();
        poolTotemFire = Figures<SpineAnimTotemFire>();
        poolTotemSmoke = Figures<SpineAnimTotemSmoke>();
        poolBuffAttackFast = Figures<SpineAnimBuffAttackFast>();
        poolBuffAttackSlow = Figures<SpineAnimBuffAttackSlow>();
        poolBuffCritChance = Figures<SpineAnimBuffCritChance>();
        poolBuffDamageAdd = Figures<SpineAnimBuffDamageAdd>();
        poolBuffDamageDec = Figures<SpineAnimBuffDamageDec>();
        poolBuffDeath = Figures<SpineAnimBuffDeath>();
        poolBuffDefenseless = Figures<SpineAnimBuffDefenseless>();
        poolBuffHealthRegen = Figures<SpineAnimBuffHealthRegen>();
        poolBuffImmunity = Figures<SpineAnimBuffImmunity>();
        poolBuffShield = Figures<SpineAnimBuffShield>();
        poolBuffStun = Figures<SpineAnimBuffStun>();
        poolBuffMiss = Figures<SpineAnimBuffMiss>();
        poolBuffMark = Figures<SpineAnimBuffMark>();
        poolBuffCritDamage = Figures<SpineAnimBuffCritDamage>();
        poolBuffDodgeChance = Figures<SpineAnimBuffDodgeChance>();
        poolBuffReduceRevive = Figures<SpineAnimBuffReduceRevive>();
        poolIceManaGather = Figures<SpineAnimIceManaGather>();
        poolDuck = Figures<SpineAnimDuck>();
        poolAdDragon = Figures<SpineAnimAdDragon>();
        poolProjectileTotemShard = Figures<SpineAnimProjectileTotemShard>();
        poolProjectileDerekMeteor = Figures<SpineAnimProjectileDerekMeteor>();
        poolProjectileDwarfCorrupted = Figures<SpineAnimProjectileDwarfCorrupted>();
        poolProjectileMagolies = Figures<SpineAnimProjectileMagolies>();
        poolProjectileTotemEarth = Figures<SpineAnimTotemEarth>();
        poolProjectileTotemEarthImpact = Figures<SpineAnimTotemEarthImpact>();
        poolProjectileTotemEarthTap = Figures<SpineAnimTotemEarthTap>();
        poolProjectileTotemEarthTapDisable = Figures<SpineAnimTotemEarthTapDisable>();
        poolProjectileTotemEarthStarfall = Figures<SpineAnimTotemEarthStarfall>();
        poolProjectileTamFlare = Figures<SpineAnimTamFlare>();
        poolProjectileGoblinSmoke = Figures<SpineAnimGoblinSmoke>();
        poolProjectileWarlockSwarm = Figures<SpineAnimWarlockSwarm>();
        poolProjectileWarlockAttack = Figures<SpineAnimWarlockAttack>();
        poolsDropGold = Copies(DropGolds);
        poolsDropGoldTri = Copies(DropGoldTris);
        poolsDropGoldSqr = Copies(DropGoldSqr);
        poolsDropMythtone = Copies(DropMythstones);
        poolsDropCredit = Copies(DropCredits);
        poolsDropToken = Copies(DropTokens);
        poolsDropScrap = Copies(DropScraps);
        poolsDropAeon = Copies(DropAeons);
        poolsDropCandy = Copies(DropCandies);
        poolsDropTrinketBox = Copies(DropTrinketBoxes);
        poolDropPowerupCritChance = Copies(DropPowerupCritChance);
        poolDropPowerupCooldown = Copies(DropPowerupCooldown);
        poolDropPowerupRevive = Copies(DropPowerupRevive);
        poolBuffTrinketEffect = new RenderPoolSpriteRendererContainerPostDeactivate(_sceneRenderers);
        poolHealthBar = Copies(HealthBar);
        poolTimeBar = Copies(TimeBar);
        poolTongs = Copies(new Tongs());
        poolSwoosh = Copies(new Swoosh());
        poolChain = Copies(new Chain());
        poolNote = Copies(Note);
        poolPepper = Copies(Pepper);
        poolsFlung = Copies(Flung);
        poolFloaterDamage = new RenderPoolGameObjectPostDeactivate(FloaterDamage, _floaterContainer);

        RenderPoolGameObject poolProjectileBlindArcher = Copies(ProjectileBlindArcher);
        projectilePools = new()
        {
            [Projectile.Type.BOSS] = Copies(ProjectileBoss),
            [Projectile.Type.APPLE_BOMBARD] = Copies(ProjectileAppleBombard),
            [Projectile.Type.SAM_AXE] = Copies(ProjectileSamAxe),
            [Projectile.Type.BLIND_ARCHER_ATTACK] = poolProjectileBlindArcher,
            [Projectile.Type.BLIND_ARCHER_AUTO] = poolProjectileBlindArcher,
            [Projectile.Type.BLIND_ARCHER_ULTI] = poolProjectileBlindArcher,
            [Projectile.Type.ELF_CORRUPTED] = Copies(ProjectileElfCorrupted),
            [Projectile.Type.HUMAN_CORRUPTED] = Copies(ProjectileHumanCorrupted),
            [Projectile.Type.GOBLIN_SMOKE_BOMB] = Copies(ProjectileGoblinBomb),
            [Projectile.Type.FLUTE] = Copies(ProjectileFlute),
        };
        poolProjectileAppleAid = Copies(ProjectileAppleAid);
        poolProjectileDerekBook = Copies(ProjectileDerekBook);
        poolProjectileDerekMagicBall = Copies(ProjectileDerekMagicBall);
        poolProjectileBombermanFirework = Copies(SmartProjectileBombermanFirework);
        poolSmartProjectileSheela = Copies(SmartProjectileSheela);
        poolSmartProjectileHiltExcalibur = Copies(SmartProjectileHiltExcalibur);
        smartProjectilePools = new()
        {
            [Projectile.Type.APPLE] = Copies(SmartProjectileLenny),
            [Projectile.Type.BOMBERMAN_DINAMIT] = Copies(SmartProjectileBoomer),
            [Projectile.Type.BOMBERMAN_FIRE_CRACKER] = Copies(SmartProjectileFireCracker),
            [Projectile.Type.GOBLIN_SACK] = Copies(SmartProjectileGoblin),
            [Projectile.Type.SAM_BOTTLE] = Copies(SmartProjectileSamBottle),
        };
    }

    private RenderPoolSpineAnim Figures<T>() where T : SpineAnim, new() => new RenderPoolSpineAnimPostDeactivate<T>(_sceneRenderers);

    private RenderPoolGameObject Copies(Node template) => new RenderPoolGameObjectPostDeactivate(template, _sceneRenderers);

    private RenderPoolGameObject[] Copies(Node[] templates) => [.. templates.Select(Copies)];

    private RenderPoolVariantSprite Copies(VariantSpriteRenderer template) => new RenderPoolVariantSpriteDeactivate(template, _sceneRenderers);

    private RenderPoolSmartProjectile Copies(SmartProjectileRenderer template) => new RenderPoolSmartProjectilePostDeactivate(template, _sceneRenderers);
}
