/*
 * Assembles the hero registered as HeroIds.WENDLE, although its weapon id and sound clips use the
 * name Derek. A ranged weapon and a skill tree are built first, then placed in the HeroDataBase,
 * and the result is passed to AddGear three times. The gear calls reuse skill instances that
 * already sit in the tree, so hero, tree and gear refer to the same objects.
 */
namespace Simulation;

public static partial class HeroFactory
{
    public static HeroDataBase CreateDerek(List<GearData> allGears)
    {
        // Two sounds play per attack definition, at 1 / 11f (about 0.091) and 9 / 22f (about
        // 0.409). The float suffix matters, since integer division would turn both into 0. Over
        // 44, the first number in SetTiming, they are 4/44 and 18/44, so check them if that number
        // changes.
        var weapon = new WeaponWoodRandomRanged()
        {
            id = WeaponIds.DEREK_DEFAULT,
            projectileType = Projectile.Type.DEREK_MAGIC_BALL,
            targetType = Projectile.TargetType.SINGLE_ENEMY,
            durFly = 0.6f,
            projectilePath = new ProjectilePathWiggly(),
            impactSound = Vary(Clips.derekAttackImpacts, 0.8f),
            soundsAttack = [new TimedSound(1 / 11f, Vary(Clips.derekAttacks, 1)), new TimedSound(9 / 22f, Vary(Clips.derekDamages, 1))],
        };
        weapon.SetTiming(GD(44), GD(19), 0.5f);

        // Held in locals so that the tree and the gear share one instance of each skill.
        var spiritTalk = new SkillDataBaseSpiritTalk();
        var craziness = new SkillDataBaseCraziness();
        var tricks = new SkillEnhancerBaseTricks();
        var skillTree = new SkillTree(
            new SkillDataBaseLobMagic(),
            [new SkillDataBaseOutOfControl(), tricks, new SkillDataBaseForgetful(), craziness, new SkillDataBaseDoubleMissile()],
            [new SkillDataBaseThunderSomething(), spiritTalk, new SkillDataBaseWisdom(), new SkillDataBaseElderness(), new SkillEnhancerBaseRapidThunder()]);

        // The 0.75 health factor is the lowest among the heroes built in this class's roster
        // methods shown alongside it, while damage is 2.25 times the starting value.
        HeroDataBase hero = WithCommonStats(new HeroDataBase
        {
            id = HeroIds.WENDLE,
            nameKey = "HERO_NAME_WENDLE",
            descKey = "HERO_DESC_WENDLE",
            heroClass = HeroClass.ATTACKER,
            ultiCatagory = HeroDataBase.UltiCatagory.RED,
            healthMax = HeroConstants.STARTING_HEALTH * 0.75,
            damage = HeroConstants.STARTING_DAMAGE * 2.25,
            weapon = weapon,
            skillTree = skillTree,
            height = 1.5f,
            projectileTargetOffset = new Vector3(0, 0.5f, 0),
            projectileTargetRandomness = 0.15f,
            soundDeath = new SoundSimple(Clips.derekDeath, 1),
            soundRevive = new SoundSimple(Clips.derekRevive, 1),
            soundVoDeath = Vary(Clips.voDerekDeath, 1),
            soundVoRevive = Vary(Clips.voDerekRevive, 1),
            soundVoSpawn = Vary(Clips.voDerekSpawn, 1),
            soundVoLevelUp = Vary(Clips.voDerekLevelUp, 1),
            soundVoWelcome = Vary(Clips.voDerekWelcome, 1),
            soundVoEnvChange = Vary(Clips.voDerekEnvChange, 1),
            soundVoItem = Clips.voDerekItem,
            soundVoSelected = Clips.voDerekSelected,
            soundVoCheer = Clips.voDerekCheer,
        });
        // Gear needs the hero returned by WithCommonStats, so these calls must stay after it. Two
        // of the skills, craziness and tricks, sit in the tree's first array and spiritTalk in the
        // second.
        AddGear(allGears, hero, "ITEM_NAME_BOOK_OF_ECONOMICS", GearData.UniversalBonusType.GOLD, spiritTalk);
        AddGear(allGears, hero, "ITEM_NAME_ELIXIR_OF_VITALITY", GearData.UniversalBonusType.HEALTH, craziness);
        AddGear(allGears, hero, "ITEM_NAME_SCROLL_OF_DARKNESS", GearData.UniversalBonusType.DAMAGE, tricks);
        return hero;
    }
}
