/*
 * Defines a supporter that throws sacks on a bomb-style path, and the three gear entries that
 * belong to it. The weapon and skill tree are created first because the HeroDataBase initializer
 * stores references to them. The finished hero then goes to AddGear together with skills taken
 * from its own tree. The hero is returned, and the gear list comes from the caller.
 */
namespace Simulation;

public static partial class HeroFactory
{
    public static HeroDataBase CreateGoblin(List<GearData> allGears)
    {
        // The attack sound time is 1 / 6f, about 0.167, which equals 8/48 against the 48 used in
        // SetTiming. Dropping the f would make it integer division and yield 0.
        var weapon = new WeaponWoodRandomRanged()
        {
            id = WeaponIds.GOBLIN_DEFAULT,
            projectileType = Projectile.Type.GOBLIN_SACK,
            targetType = Projectile.TargetType.SINGLE_ENEMY,
            durFly = 0.4f,
            projectilePath = new ProjectilePathBomb { heightAddMax = 0.2f },
            areaDamageRatio = 0.5,
            areaDamageRadius = 0,
            impactSound = Vary(Clips.goblinAttackImpacts, 0.5f),
            soundsAttack = [new TimedSound(1 / 6f, Vary(Clips.goblinAttacks, 0.65f))],
        };
        weapon.SetTiming(GD(48), GD(16), 1);

        // Each of these is used twice, once as a tree entry and once as a gear's skill. Keep a
        // single instance so that both places point at the same object.
        var formerFriends = new SkillDataBaseFormerFriends();
        var tradeSecret = new SkillDataBaseTradeSecret();
        var confusingPresence = new SkillDataBaseConfusingPresence();
        var skillTree = new SkillTree(
            new SkillDataBaseGreedGrenade(),
            [new SkillDataBaseNegotiate(), formerFriends, new SkillEnhancerBaseBargainer(), confusingPresence, new SkillEnhancerBaseDistraction()],
            [new SkillDataBaseCommonAffinities(), tradeSecret, new SkillDataBaseKeenNose(), new SkillDataBaseTimidFriends(), new SkillDataBaseLooseChange()]);

        // The revive sound uses Clips.bombermanRevive, the clip CreateBomberman also uses, so
        // replacing that clip changes both heroes. The death sound and the voice lines have goblin
        // clips of their own.
        HeroDataBase hero = WithCommonStats(new HeroDataBase
        {
            id = HeroIds.GOBLIN,
            nameKey = "HERO_NAME_GOBLIN",
            descKey = "HERO_DESC_GOBLIN",
            heroClass = HeroClass.SUPPORTER,
            ultiCatagory = HeroDataBase.UltiCatagory.GREEN,
            healthMax = HeroConstants.STARTING_HEALTH * 0.8f,
            damage = HeroConstants.STARTING_DAMAGE * 1.8f,
            weapon = weapon,
            skillTree = skillTree,
            height = 1.8f,
            projectileTargetOffset = new Vector3(0, 0.45f, 0),
            projectileTargetRandomness = 0.12f,
            soundDeath = new SoundSimple(Clips.goblinDeath, 1),
            soundRevive = new SoundSimple(Clips.bombermanRevive, 1),
            soundVoDeath = Vary(Clips.voGoblinDeath, 1),
            soundVoRevive = Vary(Clips.voGoblinRevive, 1),
            soundVoSpawn = Vary(Clips.voGoblinSpawn, 1),
            soundVoLevelUp = Vary(Clips.voGoblinLevelUp, 1),
            soundVoWelcome = Vary(Clips.voGoblinWelcome, 1),
            soundVoEnvChange = Vary(Clips.voGoblinEnvChange, 1),
            soundVoItem = Clips.voGoblinItem,
            soundVoSelected = Clips.voGoblinSelected,
            soundVoCheer = Clips.voGoblinCheer,
        });
        // The bonus types come in the order DAMAGE, GOLD, HEALTH here, unlike the GOLD, HEALTH,
        // DAMAGE order used for most heroes. Match gear by its type or name key, not by its
        // position.
        AddGear(allGears, hero, "ITEM_NAME_SPY_LENS", GearData.UniversalBonusType.DAMAGE, formerFriends);
        AddGear(allGears, hero, "ITEM_NAME_GOLDEN_KEY", GearData.UniversalBonusType.GOLD, tradeSecret);
        AddGear(allGears, hero, "ITEM_NAME_SPARE_LEG", GearData.UniversalBonusType.HEALTH, confusingPresence);
        return hero;
    }
}
