/*
 * Creates a supporter who throws projectiles in a straight line from a limited load. The load size
 * comes from a constant on SkillDataBaseHiddenDaggers, and an instance of that skill is in the
 * tree and linked to gear, so that one type affects weapon, tree and gear. The steps run from
 * weapon to tree to hero to gear, each using what was built before.
 */
namespace Simulation;

public static partial class HeroFactory
{
    public static HeroDataBase CreateSheela(List<GearData> allGears)
    {
        // Raising BASE_AMMO in the skill class also raises this weapon's load, while the reload
        // time is set here and has no such link. The sound time 11 / 29f is about 0.379 and shares
        // its 29 with SetTiming below.
        var weapon = new WeaponLoadedRanged()
        {
            id = WeaponIds.SHEELA_DEFAULT,
            loadMax = SkillDataBaseHiddenDaggers.BASE_AMMO,
            durReload = GD(73),
            projectileType = Projectile.Type.SHEELA,
            targetType = Projectile.TargetType.SINGLE_ENEMY,
            durFly = 0.35f,
            projectilePath = new ProjectilePathLinear(),
            soundReload = Vary(Clips.sheelaReloads, 1),
            soundsAttack = [new TimedSound(11 / 29f, Vary(Clips.sheelaAttacks, 0.7f))],
        };
        weapon.SetTiming(GD(29), GD(15), 0.5f);

        // One instance of each skill serves both the tree and the gear. To move a skill within the
        // tree, move its local in the arrays and leave the AddGear calls alone.
        var treasureHunter = new SkillDataBaseTreasureHunter();
        var weakPoint = new SkillDataBaseWeakPoint();
        var hiddenDaggers = new SkillDataBaseHiddenDaggers();
        var skillTree = new SkillTree(
            new SkillDataBaseMasterThief(),
            [new SkillDataBaseSliceDice(), new SkillDataBasePoisonedDaggers(), hiddenDaggers, new SkillDataBaseCityThief(), weakPoint],
            [new SkillDataBaseRunEmmetRun(), treasureHunter, new SkillEnhancerBaseSwiftEmmet(), new SkillDataBaseEvasion(), new SkillDataBaseHearthSeeker()]);

        // The death and revive clips set here are also used by CreateJim and CreateTam, so
        // changing them is heard on those heroes too.
        HeroDataBase hero = WithCommonStats(new HeroDataBase
        {
            id = HeroIds.V,
            nameKey = "HERO_NAME_V",
            descKey = "HERO_DESC_V",
            heroClass = HeroClass.SUPPORTER,
            ultiCatagory = HeroDataBase.UltiCatagory.BLUE,
            healthMax = HeroConstants.STARTING_HEALTH * 1,
            damage = HeroConstants.STARTING_DAMAGE * 1.8f,
            weapon = weapon,
            skillTree = skillTree,
            height = 1.7f,
            projectileTargetOffset = new Vector3(0, 0.5f, 0),
            projectileTargetRandomness = 0.15f,
            soundDeath = new SoundSimple(Clips.sheelaDeath, 1),
            soundRevive = new SoundSimple(Clips.sheelaRevive, 1),
            soundVoDeath = Vary(Clips.voSheelaDeath, 1),
            soundVoRevive = Vary(Clips.voSheelaRevive, 1),
            soundVoSpawn = Vary(Clips.voSheelaSpawn, 1),
            soundVoLevelUp = Vary(Clips.voSheelaLevelUp, 1),
            soundVoWelcome = Vary(Clips.voSheelaWelcome, 1),
            soundVoEnvChange = Vary(Clips.voSheelaEnvChange, 1),
            soundVoItem = Clips.voSheelaItem,
            soundVoSelected = Clips.voSheelaSelected,
            soundVoCheer = Clips.voSheelaCheer,
        });
        // TreasureHunter is in the tree's second array; weakPoint and hiddenDaggers are in the
        // first.
        AddGear(allGears, hero, "ITEM_NAME_GOLD_SACK", GearData.UniversalBonusType.GOLD, treasureHunter);
        AddGear(allGears, hero, "ITEM_NAME_HEALTH_TRAP", GearData.UniversalBonusType.HEALTH, weakPoint);
        AddGear(allGears, hero, "ITEM_NAME_POISONED_DAGGER", GearData.UniversalBonusType.DAMAGE, hiddenDaggers);
        return hero;
    }
}
