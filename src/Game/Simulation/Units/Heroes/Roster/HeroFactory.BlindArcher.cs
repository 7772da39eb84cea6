namespace Simulation;

public static partial class HeroFactory
{
    public static HeroDataBase CreateBlindArcher(List<GearData> allGears)
    {
        var weapon = new WeaponWoodRandomRanged()
        {
            id = WeaponIds.LIA_DEFAULT,
            projectileType = Projectile.Type.BLIND_ARCHER_ATTACK,
            targetType = Projectile.TargetType.SINGLE_ENEMY,
            durFly = 0.45f,
            projectilePath = new ProjectilePathBomb { heightAddMax = 0.35f },
            impactSound = Vary(Clips.liaAttackImpacts, 1),
            soundsAttack = [new TimedSound(13 / 32f, Vary(Clips.liaAttacks, 1))],
        };
        weapon.SetTiming(GD(37), GD(24), 0.4f);

        var tracker = new SkillDataBaseTracker();
        var feedPoor = new SkillDataBaseFeedPoor();
        var blindNotDeaf = new SkillDataBaseBlindNotDeaf();
        var skillTree = new SkillTree(
            new SkillDataBaseTargetPractice(),
            [new SkillDataBaseSnipe(), feedPoor, blindNotDeaf, new SkillDataBaseSurvivalist(), new SkillDataBaseOneShot()],
            [new SkillDataBaseSwiftMoves(), new SkillDataBaseAccuracy(), new SkillDataBaseElegance(), tracker, new SkillDataBaseMultiShot()]);

        HeroDataBase hero = WithCommonStats(new HeroDataBase
        {
            id = HeroIds.LIA,
            nameKey = "HERO_NAME_LIA",
            descKey = "HERO_DESC_LIA",
            heroClass = HeroClass.ATTACKER,
            ultiCatagory = HeroDataBase.UltiCatagory.ORANGE,
            healthMax = HeroConstants.STARTING_HEALTH * 0.7f,
            damage = HeroConstants.STARTING_DAMAGE * 2.2f,
            missChance = SkillDataBaseTargetPractice.BASE_MISS_CHANCE,
            weapon = weapon,
            skillTree = skillTree,
            height = 1.7f,
            projectileTargetOffset = new Vector3(0, 0.5f, 0),
            projectileTargetRandomness = 0.15f,
            soundDeath = new SoundSimple(Clips.sheelaDeath, 1),
            soundRevive = new SoundSimple(Clips.sheelaRevive, 1),
            soundVoDeath = Vary(Clips.voLiaDeath, 1),
            soundVoRevive = Vary(Clips.voLiaRevive, 1),
            soundVoSpawn = Vary(Clips.voLiaSpawn, 1),
            soundVoLevelUp = Vary(Clips.voLiaLevelUp, 1),
            soundVoWelcome = Vary(Clips.voLiaWelcome, 1),
            soundVoEnvChange = Vary(Clips.voLiaEnvChange, 1),
            soundVoItem = Clips.voLiaItem,
            soundVoSelected = Clips.voLiaSelected,
            soundVoCheer = Clips.voLiaCheer,
        });
        AddGear(allGears, hero, "ITEM_NAME_GOLDEN_FRAME", GearData.UniversalBonusType.GOLD, tracker);
        AddGear(allGears, hero, "ITEM_NAME_FISH_OIL", GearData.UniversalBonusType.HEALTH, feedPoor);
        AddGear(allGears, hero, "ITEM_NAME_TARGET_DUMMY", GearData.UniversalBonusType.DAMAGE, blindNotDeaf);
        return hero;
    }
}
