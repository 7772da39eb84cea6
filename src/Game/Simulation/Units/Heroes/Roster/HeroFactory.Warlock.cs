/*
 * Defines a ranged attacker whose weapon follows a set pattern of projectile indexes, and gives
 * him a skill tree and three gear entries. The weapon and tree are complete before the
 * HeroDataBase stores them, and the hero is complete before AddGear receives it. The skills linked
 * to gear are the same objects that the tree holds, so identity is kept between the two.
 */
namespace Simulation;

public static partial class HeroFactory
{
    public static HeroDataBase CreateWarlock(List<GearData> allGears)
    {
        // The index pattern has four entries, with index 1 in third place and index 0 in the rest,
        // so one entry in four differs. The sound time 1 / 11f is about 0.091 and needs the f to
        // avoid integer division.
        var weapon = new WeaponWoodRanged()
        {
            id = WeaponIds.WARLOCK_DEFAULT,
            projectileIndexPattern = [0, 0, 1, 0],
            projectileType = Projectile.Type.WARLOCK_ATTACK,
            targetType = Projectile.TargetType.SINGLE_ENEMY,
            durFly = 0.2f,
            projectilePath = new ProjectilePathLinear(),
            impactSound = Vary(Clips.warlockAttackImpacts, 0.8f),
            soundsAttack = [new TimedSound(1 / 11f, Vary(Clips.warlockAttacks, 1))],
        };
        weapon.SetTiming(GD(35), GD(22), 0.833f);

        // Three locals, each used in one tree array and in one gear call. The type and variable
        // spelling tasteOfRevege must be kept when searching or renaming.
        var soulSacrifice = new SkillDataBaseSoulSacrifice();
        var strikeMirror = new SkillDataBaseStrikeMirror();
        var tasteOfRevege = new SkillDataBaseTasteOfRevege();
        var skillTree = new SkillTree(
            new SkillDataBaseDarkRitual(),
            [new SkillDataBaseDemonicSwarm(), soulSacrifice, tasteOfRevege, new SkillEnhancerChakraBooster(), new SkillEnhancerWarmerSwarm()],
            [new SkillDataBaseRegret(), new SkillDataBaseTerror(), strikeMirror, new SkillDataBaseFeelsBetter(), new SkillEnhancerMyPittyTeam()]);

        // The revive effect uses Clips.derekRevive, shared with CreateDerek, so a change to that
        // clip reaches both heroes. The death effect has its own warlock clip.
        HeroDataBase hero = WithCommonStats(new HeroDataBase
        {
            id = HeroIds.WARLOCK,
            nameKey = "HERO_NAME_WARLOCK",
            descKey = "HERO_DESC_WARLOCK",
            heroClass = HeroClass.ATTACKER,
            ultiCatagory = HeroDataBase.UltiCatagory.RED,
            healthMax = HeroConstants.STARTING_HEALTH * 0.8f,
            damage = HeroConstants.STARTING_DAMAGE * 2.5,
            weapon = weapon,
            skillTree = skillTree,
            height = 1.9f,
            projectileTargetOffset = new Vector3(0, 0.5f, 0),
            projectileTargetRandomness = 0.15f,
            soundDeath = new SoundSimple(Clips.warlockDeath, 1),
            soundRevive = new SoundSimple(Clips.derekRevive, 1),
            soundVoDeath = Vary(Clips.voWarlockDeath, 1),
            soundVoRevive = Vary(Clips.voWarlockRevive, 1),
            soundVoSpawn = Vary(Clips.voWarlockSpawn, 1),
            soundVoLevelUp = Vary(Clips.voWarlockLevelUp, 1),
            soundVoWelcome = Vary(Clips.voWarlockWelcome, 1),
            soundVoEnvChange = Vary(Clips.voWarlockEnvChange, 1),
            soundVoItem = Clips.voWarlockItem,
            soundVoSelected = Clips.voWarlockSelected,
            soundVoCheer = Clips.voWarlockCheer,
        });
        // Types run HEALTH, DAMAGE, GOLD here, so code that relies on a fixed gear order across
        // heroes would pick the wrong entry. Each type still appears once.
        AddGear(allGears, hero, "ITEM_NAME_FRIENDLY_SKULL", GearData.UniversalBonusType.HEALTH, soulSacrifice);
        AddGear(allGears, hero, "ITEM_NAME_VILE_OF_VILENESS", GearData.UniversalBonusType.DAMAGE, strikeMirror);
        AddGear(allGears, hero, "ITEM_NAME_GOLD_AMULET", GearData.UniversalBonusType.GOLD, tasteOfRevege);
        return hero;
    }
}
