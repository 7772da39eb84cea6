/*
 * Builds an attacker whose ranged weapon fires from a limited load and must reload. The starting
 * load and reload time are read from SkillDataBaseFastReloader, a skill that is also in this
 * hero's tree, so weapon and skill share one source for the base values. The hero is made from the
 * weapon and tree, and is then passed with three of the tree's skills to AddGear.
 */
namespace Simulation;

public static partial class HeroFactory
{
    public static HeroDataBase CreateKindLenny(List<GearData> allGears)
    {
        // Change the base ammunition or reload time in SkillDataBaseFastReloader, not by putting
        // literals here, or the weapon and the skill's constants will drift apart. The second
        // sound's time, 19 / 24f, is about 0.792; without the f it would be 0.
        var weapon = new WeaponLoadedRanged()
        {
            id = WeaponIds.LENNY_DEFAULT,
            loadMax = SkillDataBaseFastReloader.BASE_AMMO,
            durReload = SkillDataBaseFastReloader.BASE_RELOAD,
            projectileType = Projectile.Type.APPLE,
            targetType = Projectile.TargetType.SINGLE_ENEMY,
            durFly = 0.42f,
            projectilePath = new ProjectilePathBomb { heightAddMax = 0.13f },
            projectileImpactVis = new VisualEffect(VisualEffect.Type.GREEN_APPLE_EXPLOSION, 0.333f),
            soundReload = new SoundSimple(Clips.lennyReload, 1),
            soundsAttack = [new TimedSound(0.5f, Vary(Clips.lennyAttack, 1)), new TimedSound(19 / 24f, Vary(Clips.lennyDamages, 1))],
        };
        weapon.SetTiming(GD(24), GD(11), 0.25f);

        // The skills xxl and constitution go into the first array of the tree and sharpShooter
        // into the second; the gear below receives the same instances.
        var constitution = new SkillEnhancerBaseConstitution();
        var xxl = new SkillDataBaseXxl();
        var sharpShooter = new SkillDataBaseSharpShooter();
        var skillTree = new SkillTree(
            new SkillDataBaseMiniCannon(),
            [new SkillDataBaseBombard(), xxl, new SkillDataBaseRottenApple(), constitution, new SkillDataBaseWellFed()],
            [new SkillDataBaseEatApple(), sharpShooter, new SkillDataBaseFastReloader(), new SkillEnhancerBaseBigStomach(), new SkillDataBaseNicestKiller()]);

        // This hero sets scaleBuffVisual to 1.25, which among these heroes is otherwise done just
        // for Thour; the others leave the field out of their initializers. Health is 1.5 times the
        // starting constant, so a start of 100 would give 150.
        HeroDataBase hero = WithCommonStats(new HeroDataBase
        {
            id = HeroIds.KIND_LENNY,
            nameKey = "HERO_NAME_KIND_LENNY",
            descKey = "HERO_DESC_KIND_LENNY",
            heroClass = HeroClass.ATTACKER,
            ultiCatagory = HeroDataBase.UltiCatagory.ORANGE,
            healthMax = HeroConstants.STARTING_HEALTH * 1.5,
            damage = HeroConstants.STARTING_DAMAGE * 1.8f,
            scaleBuffVisual = 1.25f,
            weapon = weapon,
            skillTree = skillTree,
            height = 1.9f,
            projectileTargetOffset = new Vector3(0, 0.65f, 0),
            projectileTargetRandomness = 0.1f,
            soundDeath = new SoundSimple(Clips.lennyDeath, 1),
            soundRevive = new SoundSimple(Clips.lennyRevive, 1),
            soundVoDeath = Vary(Clips.voLennyDeath, 1),
            soundVoRevive = Vary(Clips.voLennyRevive, 1),
            soundVoSpawn = Vary(Clips.voLennySpawn, 1),
            soundVoLevelUp = Vary(Clips.voLennyLevelUp, 1),
            soundVoWelcome = Vary(Clips.voLennyWelcome, 1),
            soundVoEnvChange = Vary(Clips.voLennyEnvChange, 1),
            soundVoItem = Clips.voLennyItem,
            soundVoSelected = Clips.voLennySelected,
            soundVoCheer = Clips.voLennyCheer,
        });
        // These calls read nothing back, so their order matters only to whatever AddGear does with
        // the list.
        AddGear(allGears, hero, "ITEM_NAME_GOLDEN_APPLE", GearData.UniversalBonusType.GOLD, constitution);
        AddGear(allGears, hero, "ITEM_NAME_COOKED_CHICKEN", GearData.UniversalBonusType.HEALTH, xxl);
        AddGear(allGears, hero, "ITEM_NAME_POCKET_CANNON", GearData.UniversalBonusType.DAMAGE, sharpShooter);
        return hero;
    }
}
