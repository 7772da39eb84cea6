/*
 * Builds a supporter with a loaded weapon that has no projectile settings, plus the skill tree and
 * gear that go with it. The weapon differs from the other heroes' in taking two time points per
 * attack and in listing no attack sounds. The finished hero refers to the weapon and tree, and
 * three skills from the tree are reused for the gear.
 */
namespace Simulation;

public static partial class HeroFactory
{
    public static HeroDataBase CreateTam(List<GearData> allGears)
    {
        // Load and reload time are literals here, not constants borrowed from a skill class. The
        // empty soundsAttack collection means this definition schedules no attack sounds; the
        // reload sound is set separately.
        var weapon = new WeaponLoaded()
        {
            id = WeaponIds.TAM_DEFAULT,
            loadMax = 8,
            durReload = 2.8f,
            soundReload = new SoundSimple(Clips.tamReload, 1),
            soundsAttack = [],
        };
        // The middle argument is an array with two times, where the other heroes pass a single
        // value. Both entries, 11 and 19, lie below the 30 given first.
        weapon.SetTiming(GD(30), [GD(11), GD(19)], GD(40));

        var instincts = new SkillEnhancerBaseInstincts();
        var preparation = new SkillDataBasePreparation();
        var frenzy = new SkillDataBaseFrenzy();
        var skillTree = new SkillTree(
            new SkillDataBaseRoar(),
            [new SkillDataBaseFlare(), new SkillDataBaseMark(), preparation, new SkillDataBaseBandage(), new SkillDataBaseFeignDeath()],
            [new SkillDataBaseCrowAttack(), frenzy, instincts, new SkillEnhancerBaseDeathFromAbove(), new SkillDataBaseCallOfWild()]);

        // Death and revive effects reuse the sheela clips, but the voice lines are this hero's
        // own.
        HeroDataBase hero = WithCommonStats(new HeroDataBase
        {
            id = HeroIds.TAM,
            nameKey = "HERO_NAME_TAM",
            descKey = "HERO_DESC_TAM",
            heroClass = HeroClass.SUPPORTER,
            ultiCatagory = HeroDataBase.UltiCatagory.GREEN,
            healthMax = HeroConstants.STARTING_HEALTH * 1.1f,
            damage = HeroConstants.STARTING_DAMAGE * 2,
            weapon = weapon,
            skillTree = skillTree,
            height = 1.91f,
            projectileTargetOffset = new Vector3(0, 0.5f, 0),
            projectileTargetRandomness = 0.15f,
            soundDeath = new SoundSimple(Clips.sheelaDeath, 1),
            soundRevive = new SoundSimple(Clips.sheelaRevive, 1),
            soundVoDeath = Vary(Clips.voTamDeath, 1),
            soundVoRevive = Vary(Clips.voTamRevive, 1),
            soundVoSpawn = Vary(Clips.voTamSpawn, 1),
            soundVoLevelUp = Vary(Clips.voTamLevelUp, 1),
            soundVoWelcome = Vary(Clips.voTamWelcome, 1),
            soundVoEnvChange = Vary(Clips.voTamEnvChange, 1),
            soundVoItem = Clips.voTamItem,
            soundVoSelected = Clips.voTamSelected,
            soundVoCheer = Clips.voTamCheer,
        });
        // Preparation comes from the tree's first array, frenzy and instincts from the second.
        AddGear(allGears, hero, "ITEM_NAME_GOLDEN_FEATHER", GearData.UniversalBonusType.GOLD, instincts);
        AddGear(allGears, hero, "ITEM_NAME_JUICY_MEAT", GearData.UniversalBonusType.HEALTH, preparation);
        AddGear(allGears, hero, "ITEM_NAME_DEADLY_SHELLS", GearData.UniversalBonusType.DAMAGE, frenzy);
        return hero;
    }
}
