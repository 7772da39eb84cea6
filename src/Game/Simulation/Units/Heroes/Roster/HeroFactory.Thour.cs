/*
 * Puts together a heavy defender: a weapon without projectiles, a skill tree, the HeroDataBase and
 * three gear entries. The hero id is HeroIds.THOUR, but the weapon id and text keys use BELLYLARF,
 * so searching for one name misses part of the setup. Skills linked to gear are created once and
 * shared with the tree.
 */
namespace Simulation;

public static partial class HeroFactory
{
    public static HeroDataBase CreateThour(List<GearData> allGears)
    {
        // The time 16 / 37f is about 0.432 and uses the same 37 as SetTiming. With two integers
        // the division would give 0.
        var weapon = new WeaponWood()
        {
            id = WeaponIds.BELLYLARF_DEFAULT,
            soundsAttack = [new TimedSound(16 / 37f, Vary(Clips.thourAttacks, 1))],
        };
        weapon.SetTiming(GD(37), GD(19), 0.9f);

        // Passing new objects to AddGear instead of these locals would still compile, but the gear
        // would then refer to skills outside this tree.
        var resilience = new SkillDataBaseResilience();
        var bash = new SkillDataBaseBash();
        var fullStomach = new SkillDataBaseFullStomach();
        var skillTree = new SkillTree(
            new SkillDataBaseAnger(),
            [new SkillDataBaseTaunt(), bash, resilience, new SkillDataBaseAngerManagement(), new SkillDataBaseBigGuy()],
            [new SkillDataBaseLunchTime(), fullStomach, new SkillDataBaseToughness(), new SkillEnhancerBaseFreshMeat(), new SkillDataBaseRegeneration()]);

        // Health is doubled while the damage factor, 1.5, is the lowest among these heroes. With
        // starting values of 100 and 10, that gives 200 health and 15 damage.
        HeroDataBase hero = WithCommonStats(new HeroDataBase
        {
            id = HeroIds.THOUR,
            nameKey = "HERO_NAME_BELLYLARF",
            descKey = "HERO_DESC_BELLYLARF",
            heroClass = HeroClass.DEFENDER,
            ultiCatagory = HeroDataBase.UltiCatagory.BLUE,
            healthMax = HeroConstants.STARTING_HEALTH * 2,
            damage = HeroConstants.STARTING_DAMAGE * 1.5,
            scaleBuffVisual = 1.25f,
            weapon = weapon,
            skillTree = skillTree,
            height = 2.05f,
            projectileTargetOffset = new Vector3(0, 0.65f, 0),
            projectileTargetRandomness = 0.1f,
            soundDeath = new SoundSimple(Clips.thourDeath, 1),
            soundRevive = new SoundSimple(Clips.thourRevive, 1),
            soundVoDeath = Vary(Clips.voThourDeath, 1),
            soundVoRevive = Vary(Clips.voThourRevive, 1),
            soundVoSpawn = Vary(Clips.voThourSpawn, 1),
            soundVoLevelUp = Vary(Clips.voThourLevelUp, 1),
            soundVoWelcome = Vary(Clips.voThourWelcome, 1),
            soundVoEnvChange = Vary(Clips.voThourEnvChange, 1),
            soundVoItem = Clips.voThourItem,
            soundVoSelected = Clips.voThourSelected,
            soundVoCheer = Clips.voThourCheer,
        });
        // Resilience and bash belong to the tree's first array and fullStomach to the second.
        AddGear(allGears, hero, "ITEM_NAME_SHINY_HELMET", GearData.UniversalBonusType.GOLD, resilience);
        AddGear(allGears, hero, "ITEM_NAME_LEG_OF_BEEF", GearData.UniversalBonusType.HEALTH, bash);
        AddGear(allGears, hero, "ITEM_NAME_MORNING_STAR", GearData.UniversalBonusType.DAMAGE, fullStomach);
        return hero;
    }
}
