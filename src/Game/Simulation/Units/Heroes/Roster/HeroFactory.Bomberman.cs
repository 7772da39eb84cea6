/*
 * Builds the definition of a bomb-throwing attacker: a ranged weapon, a skill tree, the
 * HeroDataBase that holds both, and three gear entries. The parts are made in dependency order,
 * because the hero takes the weapon and tree, and AddGear takes the finished hero. Three skill
 * objects are shared between the tree and the gear. The caller supplies the gear list and gets the
 * hero back as the return value.
 */
namespace Simulation;

public static partial class HeroFactory
{
    public static HeroDataBase CreateBomberman(List<GearData> allGears)
    {
        // The f in 1 / 6f forces float division and gives about 0.167; plain 1 / 6 is integer
        // division and would put the attack sound at 0.
        var weapon = new WeaponWoodRandomRanged()
        {
            id = WeaponIds.BOOMER_DEFAULT,
            projectileType = Projectile.Type.BOMBERMAN_DINAMIT,
            targetType = Projectile.TargetType.SINGLE_ENEMY,
            durFly = 0.4f,
            projectilePath = new ProjectilePathBomb { heightAddMax = 0.2f },
            areaDamageRatio = 0.5,
            areaDamageRadius = 0.35f,
            impactVisualEffect = new VisualEffect(VisualEffect.Type.BOMBERMAN_DINAMIT, 0.5f),
            impactSound = Vary(Clips.bombermanAttackImpacts, 0.5f),
            soundsAttack = [new TimedSound(1 / 6f, Vary(Clips.bombermanAttacks, 0.65f))],
        };
        weapon.SetTiming(GD(42), GD(27), 0.9f);

        // These three skills get locals because the same instances go into the tree and into
        // AddGear below. Calling new again for the gear would tie it to an object that is not in
        // this hero's tree.
        var fragmentation = new SkillDataBaseFragmentation();
        var crackShot = new SkillDataBaseCrackShot();
        var whatDoesNotKillYou = new SkillEnhancerBaseWhatDoesNotKillYou();
        var skillTree = new SkillTree(
            new SkillDataBaseSelfDestruct(),
            [new SkillDataBaseFireworks(), new SkillDataBaseConcussion(), new SkillDataBaseStubbernness(), new SkillEnhancerBaseMadness(), new SkillDataBaseFuelThemUp()],
            [new SkillDataBaseJokesOnYou(), fragmentation, whatDoesNotKillYou, crackShot, new SkillDataBaseExplosiveShots()]);

        // The initializer runs before WithCommonStats, so a field written by both ends up with the
        // helper's value. Health and damage are multiples of shared constants: a starting health
        // of 100 would give 80 here.
        HeroDataBase hero = WithCommonStats(new HeroDataBase
        {
            id = HeroIds.BOOMER_BADLAD,
            nameKey = "HERO_NAME_BOOMER_BADLAD",
            descKey = "HERO_DESC_BOOMER_BADLAD",
            heroClass = HeroClass.ATTACKER,
            ultiCatagory = HeroDataBase.UltiCatagory.RED,
            healthMax = HeroConstants.STARTING_HEALTH * 0.8f,
            damage = HeroConstants.STARTING_DAMAGE * 2.2f,
            weapon = weapon,
            skillTree = skillTree,
            height = 1.8f,
            projectileTargetOffset = new Vector3(0, 0.45f, 0),
            projectileTargetRandomness = 0.12f,
            soundDeath = new SoundSimple(Clips.bombermanDeath, 1),
            soundRevive = new SoundSimple(Clips.bombermanRevive, 1),
            soundVoDeath = Vary(Clips.voBombermanDeath, 1),
            soundVoRevive = Vary(Clips.voBombermanRevive, 1),
            soundVoSpawn = Vary(Clips.voBombermanSpawn, 1),
            soundVoLevelUp = Vary(Clips.voBombermanLevelUp, 1),
            soundVoWelcome = Vary(Clips.voBombermanWelcome, 1),
            soundVoEnvChange = Vary(Clips.voBombermanEnvChange, 1),
            soundVoItem = Clips.voBombermanItem,
            soundVoSelected = Clips.voBombermanSelected,
            soundVoCheer = Clips.voBombermanCheer,
        });
        // All three geared skills come from the tree's second array, and each gear has a different
        // universal bonus type.
        AddGear(allGears, hero, "ITEM_NAME_PIGGY_BANK", GearData.UniversalBonusType.GOLD, fragmentation);
        AddGear(allGears, hero, "ITEM_NAME_WILDFIRE_POTION", GearData.UniversalBonusType.HEALTH, crackShot);
        AddGear(allGears, hero, "ITEM_NAME_SHORT_FUSED_BOMB", GearData.UniversalBonusType.DAMAGE, whatDoesNotKillYou);
        return hero;
    }
}
