/*
 * Produces a supporter with a simple non-projectile weapon, a skill tree and three gear entries.
 * Control runs straight through: weapon, shared skills, tree, hero, gear. The hero keeps
 * references to the weapon and tree, and the gear is tied to both the hero and skills found in
 * that tree.
 */
namespace Simulation;

public static partial class HeroFactory
{
    public static HeroDataBase CreateJim(List<GearData> allGears)
    {
        // One attack sound at 0.1 is listed; as the field takes a collection, more can be added
        // with their own times.
        var weapon = new WeaponWood()
        {
            id = WeaponIds.JIM_DEFAULT,
            soundsAttack = [new TimedSound(0.1f, Vary(Clips.jimAttacks, 0.5f))],
        };
        weapon.SetTiming(GD(35), GD(12), 0.8f);

        // Two of these are SkillEnhancerBase types and one is a SkillDataBase type. The tree
        // arrays and AddGear accept both kinds, so either can be linked to gear.
        var notSoFast = new SkillEnhancerBaseNotSoFast();
        var prettyFace = new SkillDataBasePrettyFace();
        var heroism = new SkillEnhancerBaseHeroism();
        var skillTree = new SkillTree(
            new SkillDataBaseBittersweet(),
            [new SkillDataBaseBattlecry(), new SkillDataBaseLullaby(), heroism, new SkillDataBasePartyTime(), new SkillDataBaseTogetherWeStand()],
            [new SkillDataBaseWeepingSong(), new SkillEnhancerBaseDepression(), notSoFast, prettyFace, new SkillDataBaseDividedWeFall()]);

        // Death and revive effects use the sheela clips, which CreateSheela and CreateTam also
        // use, so editing those clips affects three heroes. The voice lines use jim clips.
        HeroDataBase hero = WithCommonStats(new HeroDataBase
        {
            id = HeroIds.JIM,
            nameKey = "HERO_NAME_HANDSUM_JIM",
            descKey = "HERO_DESC_HANDSUM_JIM",
            heroClass = HeroClass.SUPPORTER,
            ultiCatagory = HeroDataBase.UltiCatagory.BLUE,
            healthMax = HeroConstants.STARTING_HEALTH * 0.8f,
            damage = HeroConstants.STARTING_DAMAGE * 2.1f,
            weapon = weapon,
            skillTree = skillTree,
            height = 1.93f,
            projectileTargetOffset = new Vector3(0, 0.5f, 0),
            projectileTargetRandomness = 0.15f,
            soundDeath = new SoundSimple(Clips.sheelaDeath, 1),
            soundRevive = new SoundSimple(Clips.sheelaRevive, 1),
            soundVoDeath = Vary(Clips.voJimDeath, 1),
            soundVoRevive = Vary(Clips.voJimRevive, 1),
            soundVoSpawn = Vary(Clips.voJimSpawn, 1),
            soundVoLevelUp = Vary(Clips.voJimLevelUp, 1),
            soundVoWelcome = Vary(Clips.voJimWelcome, 1),
            soundVoEnvChange = Vary(Clips.voJimEnvChange, 1),
            soundVoItem = Clips.voJimItem,
            soundVoSelected = Clips.voJimSelected,
            soundVoCheer = Clips.voJimCheer,
        });
        // Each gear pairs one bonus type with one skill: GOLD with notSoFast, HEALTH with
        // prettyFace and DAMAGE with heroism.
        AddGear(allGears, hero, "ITEM_NAME_PANS_FLUTE", GearData.UniversalBonusType.GOLD, notSoFast);
        AddGear(allGears, hero, "ITEM_NAME_JACKS_MASK", GearData.UniversalBonusType.HEALTH, prettyFace);
        AddGear(allGears, hero, "ITEM_NAME_ORVANTES_GUITAR", GearData.UniversalBonusType.DAMAGE, heroism);
        return hero;
    }
}
