/*
 * Creates a melee-style attacker whose weapon has no projectile settings, then wires it to a skill
 * tree and three pieces of gear. Its ids mix two names: the hero is HeroIds.HORATIO, while the
 * weapon id and text keys say HILT. The weapon and tree go into the HeroDataBase, which must exist
 * before AddGear is called.
 */
namespace Simulation;

public static partial class HeroFactory
{
    public static HeroDataBase CreateHoratio(List<GearData> allGears)
    {
        // The first sound has time 0 and the second 0.4, so the second follows the first by 0.4 in
        // whatever unit TimedSound uses. Their second Vary arguments also differ, 0.25 against
        // 0.5.
        var weapon = new WeaponWood()
        {
            id = WeaponIds.HILT_DEFAULT,
            soundsAttack = [new TimedSound(0, Vary(Clips.horatioAttacks, 0.25f)), new TimedSound(0.4f, Vary(Clips.horatioDamages, 0.5f))],
        };
        weapon.SetTiming(GD(35), GD(16), 0.7f);

        // Locals keep one object per skill for both the tree and the gear. The declaration order
        // has no effect; position in the tree comes from the arrays below.
        var sonOfWind = new SkillDataBaseSonOfWind();
        var dodge = new SkillDataBaseDodge();
        var luckyBoy = new SkillDataBaseLuckyBoy();
        var skillTree = new SkillTree(
            new SkillDataBaseDeadlyTwirl(),
            [new SkillDataBaseHeHasThePower(), dodge, new SkillDataBaseSonOfForest(), new SkillDataBaseParanoia(), new SkillEnhancerBaseEverlastingSpin()],
            [new SkillDataBaseReversedExcalibur(), luckyBoy, sonOfWind, new SkillDataBaseFriendship(), new SkillDataBaseSharpEdge()]);

        // Health stays at exactly the starting constant and damage is double it, so a change to
        // either constant in HeroConstants carries straight through to this hero.
        HeroDataBase hero = WithCommonStats(new HeroDataBase
        {
            id = HeroIds.HORATIO,
            nameKey = "HERO_NAME_HILT",
            descKey = "HERO_DESC_HILT",
            heroClass = HeroClass.ATTACKER,
            ultiCatagory = HeroDataBase.UltiCatagory.ORANGE,
            healthMax = HeroConstants.STARTING_HEALTH * 1,
            damage = HeroConstants.STARTING_DAMAGE * 2,
            weapon = weapon,
            skillTree = skillTree,
            height = 1.6f,
            projectileTargetOffset = new Vector3(0, 0.5f, 0),
            projectileTargetRandomness = 0.1f,
            soundDeath = new SoundSimple(Clips.horatioDeath, 1),
            soundRevive = new SoundSimple(Clips.horatioRevive, 1),
            soundVoDeath = Vary(Clips.voHortaioDeath, 1),
            soundVoRevive = Vary(Clips.voHortaioRevive, 1),
            soundVoSpawn = Vary(Clips.voHortaioSpawn, 1),
            soundVoLevelUp = Vary(Clips.voHortaioLevelUp, 1),
            soundVoWelcome = Vary(Clips.voHortaioWelcome, 1),
            soundVoEnvChange = Vary(Clips.voHortaioEnvChange, 1),
            soundVoItem = Clips.voHortaioItem,
            soundVoSelected = Clips.voHortaioSelected,
            soundVoCheer = Clips.voHortaioCheer,
        });
        // The dodge skill comes from the tree's first array; sonOfWind and luckyBoy come from the
        // second.
        AddGear(allGears, hero, "ITEM_NAME_SLAP_GLOVES", GearData.UniversalBonusType.GOLD, sonOfWind);
        AddGear(allGears, hero, "ITEM_NAME_HARMBURGER", GearData.UniversalBonusType.HEALTH, dodge);
        AddGear(allGears, hero, "ITEM_NAME_LETTER_OPENER", GearData.UniversalBonusType.DAMAGE, luckyBoy);
        return hero;
    }
}
