namespace Simulation;

// The eighty rifts. The order of a rift's effects matters in play.
public static partial class RiftFactory
{
    private readonly record struct RiftRow(RiftEnemySet EnemySet, RiftSetup Setup, int NumHeroes, List<RiftEffect> Effects);

    private static RiftSetup[] CreateSetups()
    {
        static RiftSetup Setup(float duration, int numWaves, double rewardMul, double difficulty, double diffPerWave) => new()
        {
            duration = duration,
            numWaves = numWaves,
            charmCD = 40,
            rewardMul = rewardMul,
            difficulty = difficulty,
            diffPerWave = diffPerWave,
        };

        return
        [
            Setup(300f, 25, 1.0, 0.0, 0.2),
            Setup(300f, 25, 1.0, 0.0, 0.2),
            Setup(300f, 50, 1.2, 0.5, 0.12),
            Setup(300f, 120, 1.4, 0.0, 0.06),
            Setup(480f, 60, 1.6, 0.5, 0.1),
            Setup(480f, 80, 1.7, 0.5, 0.08),
            Setup(480f, 100, 1.8, 0.5, 0.07),
            Setup(600f, 25, 1.6, 1.0, 0.25),
            Setup(600f, 50, 2.1, 0.5, 0.14),
            Setup(600f, 75, 2.2, 0.5, 0.1),
            Setup(750f, 150, 2.3, 1.0, 0.055),
            Setup(750f, 50, 2.5, 1.5, 0.15),
            Setup(750f, 150, 2.6, 1.0, 0.05475),
        ];
    }

    private static RiftRow[] CreateRows()
    {
        RiftSetup[] setups = CreateSetups();
        return
        [
            new(setHuman, setups[0], 3, [new RiftEffectShorterUltimateCD()]),
            new(setElf, setups[1], 3, [new RiftEffectShorterUltimateCD()]),
            new(setDwarf, setups[4], 3, [new RiftEffectShorterUltimateCD(), new RiftEffectCritChance()]),
            new(setMagolies, setups[8], 4, [new RiftEffectFastEnemies(), new RiftEffectLongerUltimateCD()]),
            new(setBosses, setups[5], 5, [new RiftEffectDyingDealsDamage(), new RiftEffectShorterRespawns(), new RiftEffectBoss()]),
            new(setAnimals, setups[8], 5, [new RiftEffectCritChance(), new RiftEffectShorterRespawns()]),
            new(setHuman, setups[6], 5, [new RiftEffectNoAbilityDamage(), new RiftEffectCritChance()]),
            new(setElf, setups[9], 3, [new RiftEffectUpgradeCostReduction(), new RiftEffectLongerUltimateCD(), new RiftEffectRegeneration()]),
            new(setDwarf, setups[6], 3, [new RiftEffectAllDamageBuff()]),
            new(setBosses, setups[3], 3, [new RiftEffectNoGoldDrop(), new RiftEffectGoldToDamage(), new RiftEffectBoss()]),
            new(setAll, setups[7], 3, [new RiftEffectReflectDamage(), new RiftEffectFastEnemies()]),
            new(setAnimals, setups[5], 4, [new RiftEffectMeteorShower(), new RiftEffectDyingDealsDamage(), new RiftEffectAllDamageBuff()]),
            new(setHuman, setups[4], 5, [new RiftEffectUpgradeCostReduction(), new RiftEffectShorterRespawns()]),
            new(setElf, setups[2], 5, [new RiftEffectFastEnemies(), new RiftEffectEveryoneDodges(), new RiftEffectStunDropsGold()]),
            new(setBosses, setups[3], 5, [new RiftEffectHeroHealthToDamage(), new RiftEffectOnlyDefenseCharms(), new RiftEffectBoss()]),
            new(setMagolies, setups[5], 4, [new RiftEffectGoldToDamage(), new RiftEffectCharmsProgress()]),
            new(setAll, setups[1], 3, [new RiftEffectNoAbilityDamage(), new RiftEffectOnlyAttackCharms()]),
            new(setAnimals, setups[9], 3, [new RiftEffectRegeneration(), new RiftEffectLongerRespawns()]),
            new(setChest, setups[4], 4, [new RiftEffectGoldToDamage(), new RiftEffectTreasureChests()]),
            new(setBosses, setups[8], 5, [new RiftEffectFastEnemies(), new RiftEffectShorterRespawns(), new RiftEffectBoss()]),
            new(setDwarf, setups[2], 4, [new RiftEffectShorterUltimateCD(), new RiftEffectStunDropsGold()]),
            new(setMagolies, setups[4], 3, [new RiftEffectEveryoneDodges(), new RiftEffectAllDamageBuff()]),
            new(setChest, setups[1], 3, [new RiftEffectReflectDamage(), new RiftEffectTreasureChests()]),
            new(setAnimals, setups[5], 2, [new RiftEffectLongerUltimateCD(), new RiftEffectOnlyDefenseCharms()]),
            new(setBosses, setups[2], 3, [new RiftEffectNoGoldDrop(), new RiftEffectDoubledCrits(), new RiftEffectBoss()]),
            new(setElf, setups[8], 4, [new RiftEffectRegeneration(), new RiftEffectCritChance()]),
            new(setDwarf, setups[10], 5, [new RiftEffectCharmsProgress(), new RiftEffectOnlyAttackCharms()]),
            new(setMagolies, setups[5], 3, [new RiftEffectReflectDamage(), new RiftEffectDyingHealsAllies()]),
            new(setAll, setups[4], 2, [new RiftEffectFastEnemies(), new RiftEffectDyingHealsAllies(), new RiftEffectEveryoneDodges()]),
            new(setBosses, setups[9], 5, [new RiftEffectShorterRespawns(), new RiftEffectAllDamageBuff(), new RiftEffectBoss()]),
            new(setChest, setups[2], 3, [new RiftEffectTreasureChests()]),
            new(setElf, setups[10], 3, [new RiftEffectDoubledCrits(), new RiftEffectDyingDealsDamage()]),
            new(setDwarf, setups[1], 1, [new RiftEffectLongerRespawns(), new RiftEffectEveryoneDodges()]),
            new(setMagolies, setups[9], 3, [new RiftEffectAllDamageBuff(), new RiftEffectReflectDamage()]),
            new(setBosses, setups[3], 3, [new RiftEffectMeteorShower(), new RiftEffectDoubledCrits(), new RiftEffectBoss()]),
            new(setAnimals, setups[5], 3, [new RiftEffectRegeneration(), new RiftEffectDyingDealsDamage()]),
            new(setHuman, setups[9], 1, [new RiftEffectCharmsProgress(), new RiftEffectShorterRespawns(), new RiftEffectCritChance()]),
            new(setChest, setups[9], 3, [new RiftEffectTreasureChests(), new RiftEffectNoGoldDrop()]),
            new(setDwarf, setups[1], 4, [new RiftEffectCritChance(), new RiftEffectStunDropsGold(), new RiftEffectMeteorShower()]),
            new(setBosses, setups[11], 3, [new RiftEffectCharmsProgress(), new RiftEffectMeteorShower(), new RiftEffectBoss()]),
            new(setAll, setups[2], 3, [new RiftEffectFastEnemies(), new RiftEffectReflectDamage()]),
            new(setMagolies, setups[6], 5, [new RiftEffectDyingDealsDamage(), new RiftEffectDoubledCrits()]),
            new(setHuman, setups[8], 3, [new RiftEffectHeroHealthToDamage(), new RiftEffectLongerUltimateCD(), new RiftEffectDoubledCrits()]),
            new(setElf, setups[3], 4, [new RiftEffectDyingDealsDamage(), new RiftEffectShorterRespawns()]),
            new(setBosses, setups[4], 3, [new RiftEffectLongerUltimateCD(), new RiftEffectDyingHealsAllies(), new RiftEffectBoss()]),
            new(setMagolies, setups[1], 2, [new RiftEffectMeteorShower(), new RiftEffectShorterRespawns()]),
            new(setAll, setups[7], 3, [new RiftEffectDoubledCrits(), new RiftEffectHeroHealthToDamage(), new RiftEffectAllDamageBuff()]),
            new(setAnimals, setups[2], 5, [new RiftEffectEveryoneDodges(), new RiftEffectCritChance()]),
            new(setHuman, setups[6], 3, [new RiftEffectNoGoldDrop(), new RiftEffectLongerRespawns()]),
            new(setBosses, setups[8], 4, [new RiftEffectOnlyUtilityCharms(), new RiftEffectGoldToDamage(), new RiftEffectBoss()]),
            new(setDwarf, setups[3], 3, [new RiftEffectCritChance(), new RiftEffectShorterRespawns(), new RiftEffectRegeneration()]),
            new(setChest, setups[4], 3, [new RiftEffectStunDropsGold(), new RiftEffectTreasureChests()]),
            new(setAll, setups[10], 4, [new RiftEffectGoldToDamage()]),
            new(setAnimals, setups[6], 3, [new RiftEffectNoAbilityDamage(), new RiftEffectOnlyAttackCharms()]),
            new(setBosses, setups[2], 3, [new RiftEffectOnlyUtilityCharms(), new RiftEffectUpgradeCostReduction(), new RiftEffectBoss()]),
            new(setElf, setups[5], 1, [new RiftEffectDyingHealsAllies(), new RiftEffectReflectDamage()]),
            new(setDwarf, setups[9], 5, [new RiftEffectShorterRespawns(), new RiftEffectShorterUltimateCD()]),
            new(setMagolies, setups[3], 3, [new RiftEffectEveryoneDodges(), new RiftEffectUpgradeCostReduction()]),
            new(setAll, setups[6], 4, [new RiftEffectShorterUltimateCD()]),
            new(setBosses, setups[10], 3, [new RiftEffectAllDamageBuff(), new RiftEffectLongerRespawns(), new RiftEffectBoss()]),
            new(setHuman, setups[7], 2, [new RiftEffectCharmsProgress(), new RiftEffectDyingDealsDamage()]),
            new(setElf, setups[1], 5, [new RiftEffectDoubledCrits(), new RiftEffectRegeneration()]),
            new(setChest, setups[4], 1, [new RiftEffectTreasureChests(), new RiftEffectEveryoneDodges(), new RiftEffectNoGoldDrop()]),
            new(setMagolies, setups[3], 3, [new RiftEffectOnlyAttackCharms(), new RiftEffectAllDamageBuff()]),
            new(setBosses, setups[2], 4, [new RiftEffectLongerUltimateCD(), new RiftEffectReflectDamage(), new RiftEffectBoss()]),
            new(setAnimals, setups[10], 3, [new RiftEffectCharmsProgress()]),
            new(setHuman, setups[6], 2, [new RiftEffectMeteorShower(), new RiftEffectRegeneration()]),
            new(setElf, setups[2], 5, [new RiftEffectDoubledCrits(), new RiftEffectHeroHealthToDamage()]),
            new(setDwarf, setups[5], 3, [new RiftEffectDyingHealsAllies(), new RiftEffectReflectDamage()]),
            new(setBosses, setups[4], 4, [new RiftEffectCritChance(), new RiftEffectDyingHealsAllies(), new RiftEffectBoss()]),
            new(setAll, setups[7], 1, [new RiftEffectUpgradeCostReduction()]),
            new(setAnimals, setups[9], 5, [new RiftEffectShorterUltimateCD(), new RiftEffectRegeneration()]),
            new(setHuman, setups[3], 3, [new RiftEffectLongerRespawns(), new RiftEffectFastEnemies()]),
            new(setElf, setups[6], 1, [new RiftEffectDyingDealsDamage(), new RiftEffectShorterRespawns()]),
            new(setBosses, setups[5], 2, [new RiftEffectShorterRespawns(), new RiftEffectNoAbilityDamage(), new RiftEffectBoss()]),
            new(setMagolies, setups[7], 3, [new RiftEffectMeteorShower(), new RiftEffectCritChance()]),
            new(setAll, setups[8], 3, [new RiftEffectGoldToDamage(), new RiftEffectLongerUltimateCD(), new RiftEffectAllDamageBuff()]),
            new(setAnimals, setups[2], 3, [new RiftEffectNoGoldDrop(), new RiftEffectNoAbilityDamage()]),
            new(setHuman, setups[12], 5, [new RiftEffectCharmsProgress(), new RiftEffectShorterUltimateCD(), new RiftEffectShorterRespawns()]),
            new(setBosses, setups[12], 5, [new RiftEffectFastEnemies(), new RiftEffectLongerRespawns(), new RiftEffectBoss()]),
        ];
    }
}
