/*
 * Defines the bottle-throwing defender, with a ranged weapon, a skill tree and three gear entries
 * linked to skills in that tree. The weapon and tree come first because the hero's initializer
 * needs them. The hero returned by WithCommonStats, not the bare initializer object, is what
 * AddGear receives and what the caller gets.
 */
namespace Simulation;

public static partial class HeroFactory
{
    public static HeroDataBase CreateSam(List<GearData> allGears)
    {
        // The sound time 13 / 32f is about 0.406, and its denominator equals the first number in
        // SetTiming, so look at both when changing the attack length. Integer division would give
        // 0. The bottle's path adds at most 0.1 in height, half the 0.2 used for the bomberman and
        // goblin projectiles.
        var weapon = new WeaponWoodRandomRanged()
        {
            id = WeaponIds.SAM_DEFAULT,
            projectileType = Projectile.Type.SAM_BOTTLE,
            targetType = Projectile.TargetType.SINGLE_ENEMY,
            durFly = 0.3f,
            projectilePath = new ProjectilePathBomb { heightAddMax = 0.1f },
            impactVisualEffect = new VisualEffect(VisualEffect.Type.SAM_BOTTLE_EXPLOSION, 0.267f),
            impactSound = Vary(Clips.samAttackImpacts, 1),
            soundsAttack = [new TimedSound(13 / 32f, Vary(Clips.samAttacks, 0.5f))],
        };
        weapon.SetTiming(GD(32), GD(16), 0.9f);

        // Named so that the gear and the tree can share them; the tree's other skills are created
        // inline because nothing else here refers to them.
        var manOfHill = new SkillDataBaseManOfHill();
        var block = new SkillDataBaseBlock();
        var punishment = new SkillDataBasePunishment();
        var skillTree = new SkillTree(
            new SkillDataBaseRevenge(),
            [new SkillDataBaseShieldAll(), block, new SkillDataBaseRepel(), new SkillDataBaseHoldYourGround(), new SkillEnhancerMasterShielder()],
            [new SkillDataBaseSlam(), manOfHill, punishment, new SkillDataBaseTranscendence(), new SkillDataBaseLetThemCome()]);

        // A health factor of 2.6, the highest among these heroes, is what makes this defender
        // durable: a starting health of 100 would become 260. Damage is still 2.1 times the
        // starting value.
        HeroDataBase hero = WithCommonStats(new HeroDataBase
        {
            id = HeroIds.SAM,
            nameKey = "HERO_NAME_SAM",
            descKey = "HERO_DESC_SAM",
            heroClass = HeroClass.DEFENDER,
            ultiCatagory = HeroDataBase.UltiCatagory.BLUE,
            healthMax = HeroConstants.STARTING_HEALTH * 2.6f,
            damage = HeroConstants.STARTING_DAMAGE * 2.1f,
            weapon = weapon,
            skillTree = skillTree,
            height = 1.85f,
            projectileTargetOffset = new Vector3(0, 0.4f, 0),
            projectileTargetRandomness = 0.1f,
            soundDeath = new SoundSimple(Clips.samDeath, 1),
            soundRevive = new SoundSimple(Clips.samRevive, 1),
            soundVoDeath = Vary(Clips.voSamDeath, 1),
            soundVoRevive = Vary(Clips.voSamRevive, 1),
            soundVoSpawn = Vary(Clips.voSamSpawn, 1),
            soundVoLevelUp = Vary(Clips.voSamLevelUp, 1),
            soundVoWelcome = Vary(Clips.voSamWelcome, 1),
            soundVoEnvChange = Vary(Clips.voSamEnvChange, 1),
            soundVoItem = Clips.voSamItem,
            soundVoSelected = Clips.voSamSelected,
            soundVoCheer = Clips.voSamCheer,
        });
        // Block comes from the tree's first array, manOfHill and punishment from the second.
        AddGear(allGears, hero, "ITEM_NAME_GOLDEN_BRACER", GearData.UniversalBonusType.GOLD, manOfHill);
        AddGear(allGears, hero, "ITEM_NAME_SPIT_POT", GearData.UniversalBonusType.HEALTH, block);
        AddGear(allGears, hero, "ITEM_NAME_AXE_OF_REVENGE", GearData.UniversalBonusType.DAMAGE, punishment);
        return hero;
    }
}
