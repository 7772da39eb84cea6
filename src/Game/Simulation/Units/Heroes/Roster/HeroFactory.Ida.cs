/*
 * Sets up an attacker whose weapon is limited by heat instead of ammunition, along with her skill
 * tree and gear. The hero is stored as HeroIds.VEXX with VEXX text keys, while the weapon id and
 * clips say Ida. Weapon and tree are built before the HeroDataBase that refers to them, and the
 * gear comes last because it needs the hero.
 */
namespace Simulation;

public static partial class HeroFactory
{
    public static HeroDataBase CreateIda(List<GearData> allGears)
    {
        // By these numbers, four additions of 25 reach the maximum of 100 if nothing cools in
        // between. The overCoolingSpeed is three times the coolingSpeed: removing 100 takes 20
        // time units at 5 but about 6.7 at 15. Changing one value shifts this balance, so tune
        // them together.
        var weapon = new WeaponHeat()
        {
            id = WeaponIds.IDA_DEFAULT,
            heatMax = 100,
            heatPerDamage = 25,
            coolingSpeed = 5,
            overCoolingSpeed = 15,
            soundsAttack = [new TimedSound(17 / 63f, Vary(Clips.idaAttacks, 1)), new TimedSound(30 / 63f, Vary(Clips.idaDamages, 1))],
        };
        weapon.SetTiming(GD(61), GD(33), 0.3f);

        // The gear calls pass these same objects, so a skill replaced in the tree must be replaced
        // through its local.
        var villageGirl = new SkillDataBaseVillageGirl();
        var hardTraining = new SkillDataBaseHardTraining();
        var recycle = new SkillDataBaseRecycle();
        var skillTree = new SkillTree(
            new SkillDataBaseShockWave(),
            [new SkillDataBaseConcentration(), villageGirl, new SkillDataBaseMadGirl(), new SkillDataBaseChillDown(), new SkillDataBaseCollectScraps()],
            [new SkillDataBaseFastCheerful(), hardTraining, recycle, new SkillDataBaseForge(), new SkillEnhancerBaseEarthquake()]);

        // The damage factor of 3.1 is higher than in the other heroes' Create methods here, with
        // health left at the starting value.
        HeroDataBase hero = WithCommonStats(new HeroDataBase
        {
            id = HeroIds.VEXX,
            nameKey = "HERO_NAME_VEXX",
            descKey = "HERO_DESC_VEXX",
            heroClass = HeroClass.ATTACKER,
            ultiCatagory = HeroDataBase.UltiCatagory.BLUE,
            healthMax = HeroConstants.STARTING_HEALTH * 1,
            damage = HeroConstants.STARTING_DAMAGE * 3.1,
            weapon = weapon,
            skillTree = skillTree,
            height = 1.8f,
            projectileTargetOffset = new Vector3(0, 0.5f, 0),
            projectileTargetRandomness = 0.1f,
            soundDeath = new SoundSimple(Clips.idaDeath, 1),
            soundRevive = new SoundSimple(Clips.idaRevive, 1),
            soundVoDeath = Vary(Clips.voIdaDeath, 1),
            soundVoRevive = Vary(Clips.voIdaRevive, 1),
            soundVoSpawn = Vary(Clips.voIdaSpawn, 1),
            soundVoLevelUp = Vary(Clips.voIdaLevelUp, 1),
            soundVoWelcome = Vary(Clips.voIdaWelcome, 1),
            soundVoEnvChange = Vary(Clips.voIdaEnvChange, 1),
            soundVoItem = Clips.voIdaItem,
            soundVoSelected = Clips.voIdaSelected,
            soundVoCheer = Clips.voIdaCheer,
        });
        AddGear(allGears, hero, "ITEM_NAME_GOLDEN_CROWN", GearData.UniversalBonusType.GOLD, villageGirl);
        AddGear(allGears, hero, "ITEM_NAME_IRRESISTIBLE_CAKE", GearData.UniversalBonusType.HEALTH, hardTraining);
        AddGear(allGears, hero, "ITEM_NAME_BELT_OF_MIGHT", GearData.UniversalBonusType.DAMAGE, recycle);
        return hero;
    }
}
