/*
 * Builds the worlds, totems, runes, heroes, charms and achievements that the rest of the simulator
 * works on. InitWorlds creates the three worlds and hands each its bonus total and its first
 * challenge; InitData then runs one method for each kind of content. Objects are passed on as they
 * are made: runes get their totem, hero factories the shared gear list, and the later worlds'
 * unlocks the standard world. Most of the results are fields of this simulator, but the
 * achievement tables are static.
 */
namespace Simulation;

// The content of the game, built anew for every game state. Saves, seeded draws and the screens rely on the
// order of every list.
public partial class Simulator
{
    // Credits by tier.
    private static readonly double[] ACHIEVEMENT_REWARDS = [15, 30, 50, 100, 500, 500];

    private void InitWorlds()
    {
        // The standard world comes first, because the unlocks of the other two refer to it. It has
        // no unlock itself, hence the null.
        worldStandard = new World();
        var standard = new ChallengeStandard();
        standard.Init(worldStandard);
        // The world receives the total object itself. UpdateUniversalTotalBonus resets and refills
        // that same object instead of replacing it, so both totals must exist before the worlds
        // are built.
        worldStandard.Init(universalTotalBonus, GameMode.STANDARD, standard, null);
        worldStandard.allChallenges = [standard];

        worldCrusade = new World();
        worldCrusade.allChallenges =
        [
            new ChallengeTimeWave00(), new ChallengeTimeWave01(), new ChallengeTimeWave02(), new ChallengeTimeWave03(), new ChallengeTimeWave04(),
            new ChallengeTimeWave05(), new ChallengeTimeWave06(), new ChallengeTimeWave07(), new ChallengeTimeWave08(), new ChallengeTimeWave09(),
            new ChallengeTimeWave10(), new ChallengeTimeWave11(), new ChallengeTimeWave12(), new ChallengeTimeWave13(), new ChallengeTimeWave14(),
            new ChallengeTimeWave15(), new ChallengeTimeWave16(), new ChallengeTimeWave17(), new ChallengeTimeWave18(), new ChallengeTimeWave19(),
            new ChallengeTimeWave20(), new ChallengeTimeWave21(), new ChallengeTimeWave22(), new ChallengeTimeWave23(), new ChallengeTimeWave24(),
            new ChallengeTimeWave25(), new ChallengeTimeWave26(), new ChallengeTimeWave27(), new ChallengeTimeWave28(), new ChallengeTimeWave29(),
        ];
        // Every challenge gets its world before the world is initialised with the first of them.
        foreach (Challenge challenge in worldCrusade.allChallenges)
            challenge.Init(worldCrusade);
        worldCrusade.Init(universalTotalBonus, GameMode.CRUSADE, worldCrusade.allChallenges[0], new Unlock(
            UnlockIds.UNLOCK_TIME_CHALLENGE, worldStandard,
            new UnlockReqPrestigeAfterStage(REQUIRED_STAGE_FOR_TIME_CHALLENGE), new UnlockRewardGameModeCrusade()));

        // The simulator is set before RiftFactory fills the world, so it is already there while
        // the rifts are being made.
        worldRift = new World { currentSim = this };
        RiftFactory.FillRiftWorld(worldRift);
        // Finds the highest discovery index, starting from the value the field already has. The
        // cast demands that every challenge in this world is a ChallengeRift.
        foreach (Challenge challenge in worldRift.allChallenges)
            maxRiftDiscoveryIndex = Math.Max(maxRiftDiscoveryIndex, ((ChallengeRift)challenge).discoveryIndex);
        // Rifts get their own total, in which charms count and artifacts do not.
        worldRift.Init(universalTotalBonusRift, GameMode.RIFT, worldRift.allChallenges[0], new Unlock(
            UnlockIds.UNLOCK_RIFT, worldStandard,
            new UnlockReqPrestigeAfterStage(REQUIRED_STAGE_FOR_RIFT), new UnlockRewardGameModeRift()));

        allWorlds = [worldStandard, worldCrusade, worldRift];
    }

    private void InitData()
    {
        InitDataTotem();
        InitDataHero();
        InitCharms();
        InitDataUnlock();
        InitAchievements();
    }

    private void InitDataTotem()
    {
        // Has to exist before the first AddTotem, which enters an empty list for each totem.
        wornRunes = [];
        TotemDataBase lightning = AddTotem(new TotemDataBaseLightning(), TotemIds.LIGHTNING, 1.49);
        TotemDataBase fire = AddTotem(new TotemDataBaseFire(), TotemIds.FIRE, 5.5);
        TotemDataBase ice = AddTotem(new TotemDataBaseIce(), TotemIds.ICE, 5.5);
        TotemDataBase earth = AddTotem(new TotemDataBaseEarth(), TotemIds.EARTH, 40);
        boughtRunes = [];
        // Each rune is tied to the totem object created above. The groups run lightning, ice,
        // fire, earth, while the totems were added as lightning, fire, ice, earth; neither order
        // can be derived from the other.
        allRunes =
        [
            new RuneCharge(lightning),
            new RuneBounce(lightning),
            new RuneShock(lightning),
            new RuneZap(lightning),
            new RuneOverload(lightning),
            new RuneThunder(lightning),
            new RuneEnergy(lightning),
            new RuneDaze(lightning),
            new RuneRash(lightning),
            new RuneDischarge(lightning),
            new RuneBlessing(ice),
            new RuneSharpness(ice),
            new RuneColdWind(ice),
            new RuneIceBlast(ice),
            new RuneStormer(ice),
            new RuneIceRage(ice),
            new RuneNova(ice),
            new RuneShatter(ice),
            new RuneBleak(ice),
            new RuneGlacier(ice),
            new RuneStinger(ice),
            new RuneIgnition(fire),
            new RuneFireResistance(fire),
            new RuneCooler(fire),
            new RuneInnerFire(fire),
            new RuneEnchantedFire(fire),
            new RuneMeltdown(fire),
            new RuneMagma(fire),
            new RuneExplosive(fire),
            new RuneLuminosity(fire),
            new RuneBlaze(fire),
            new RuneHotWave(fire),
            new RuneMeteorite(earth),
            new RuneSpiritual(earth),
            new RuneStarfall(earth),
            new RuneEnchant(earth),
            new RuneRecycle(earth),
            new RuneSmash(earth),
            new RuneWishful(earth),
            new RuneRemnants(earth),
            new RuneAbundance(earth),
        ];
    }

    /// <summary>
    /// Only id and damage differ between totems; the critical values are the same for all. The id
    /// must be new, because wornRunes.Add throws on a key it already has. The empty list means that
    /// a lookup by totem id works before any rune is worn.
    /// </summary>
    private TotemDataBase AddTotem(TotemDataBase totem, string id, double damage)
    {
        totem.id = id;
        totem.damage = damage;
        totem.critChance = 0.05f;
        totem.critFactor = 2;
        allTotems.Add(totem);
        wornRunes.Add(id, []);
        return totem;
    }

    private void InitDataHero()
    {
        // All factories receive the same allGears list, so moving a call can change the order of
        // the gears as well as that of the heroes.
        allHeroes =
        [
            HeroFactory.CreateHoratio(allGears),
            HeroFactory.CreateThour(allGears),
            HeroFactory.CreateIda(allGears),
            HeroFactory.CreateKindLenny(allGears),
            HeroFactory.CreateSam(allGears),
            HeroFactory.CreateBomberman(allGears),
            HeroFactory.CreateSheela(allGears),
            HeroFactory.CreateDerek(allGears),
            HeroFactory.CreateBlindArcher(allGears),
            HeroFactory.CreateJim(allGears),
            HeroFactory.CreateTam(allGears),
            HeroFactory.CreateGoblin(allGears),
            HeroFactory.CreateWarlock(allGears),
        ];
        // Runs after the whole list is assigned, because FillAllSkins is also given this simulator
        // and would otherwise see it without its heroes.
        foreach (HeroDataBase hero in allHeroes)
            HeroSkins.FillAllSkins(hero, this);
        AttachmentOffsets.Init(allHeroes);
    }

    private void InitCharms()
    {
        // Seeded draws walk the charms in this order.
        CharmEffectData[] charms =
        [
            new CharmEffectFieryFire(),
            new CharmEffectPowerOverwhelming(),
            new CharmEffectBerserk(),
            new CharmEffectBribedAccuracy(),
            new CharmEffectLooseLessons(),
            new CharmEffectThirstingFiends(),
            new CharmEffectBouncingBolt(),
            new CharmEffectExplosiveEnergy(),
            new CharmEffectCallFromGrave(),
            new CharmEffectBodyBlock(),
            new CharmEffectSweetMoves(),
            new CharmEffectSpellShield(),
            new CharmEffectFrostyStorm(),
            new CharmEffectStaryStaryDay(),
            new CharmEffectAppleADay(),
            new CharmEffectQuackatoa(),
            new CharmEffectGrimRewards(),
            new CharmEffectEndlessSparks(),
            new CharmEffectVengefulSparks(),
            new CharmEffectSpecialDelivery(),
            new CharmEffectExtremeImpatience(),
            new CharmEffectWealthFromAbove(),
            new CharmEffectEmergencyFlute(),
            new CharmEffectLucrativeLightning(),
        ];
        // Two charms with the same id make ToDictionary throw. Draws go through the dictionary's
        // values, which come back in the order of the array as long as no entry is removed.
        allCharmEffects = charms.ToDictionary(charm => charm.baseData.id);
    }

    /// <summary>
    /// The tables are static, so building another game state replaces them for every simulator and
    /// sets all achievements back to not collected.
    /// </summary>
    private static void InitAchievements()
    {
        achievementCollecteds = [];
        achievementRewards = [];
        foreach (string[] family in AchievementFamilies.ids)
        {
            // The position in the family picks the reward: the third id is worth 50 credits. There
            // are six rewards, so a seventh id in a family would throw, as would an id that occurs
            // twice.
            for (int tier = 0; tier < family.Length; tier++)
            {
                achievementCollecteds.Add(family[tier], false);
                achievementRewards.Add(family[tier], ACHIEVEMENT_REWARDS[tier]);
            }
        }
    }
}
