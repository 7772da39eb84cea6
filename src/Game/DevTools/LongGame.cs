/*
 * Builds a Simulator with its heroes, rings and gears unlocked, a deep adventure and two
 * challenges under way, without playing through the stages. Create mutes the log around Play,
 * which keeps a fixed order: unlocks and currencies first, then ReachStage, then FillShelves and
 * StartChallenges, which draw on what came before. ReachStage, CollectUnlocks and Fight also serve
 * MiddleGame. The methods change the Simulator they are given.
 */
using Engine.Host;

namespace DevTools;

/// <summary>A game as it stands after years of play, for measuring and for looking at screens.</summary>
public static class LongGame
{
    private const int STAGE = 420;
    private const int HERO_LEVEL = 60;
    private const int NUM_TRINKETS = 300;
    private const int NUM_CHARM_CARDS = 400;
    private const int NUM_ACTIVE_CHARMS = 5;
    private const float FIGHT_TIME = 20f;

    public static Simulator Create(int seed)
    {
        // Nobody wants to read of years of play.
        bool wasLogging = Log.IsEnabled;
        Log.IsEnabled = false;
        try
        {
            return Play(seed);
        }
        finally
        {
            // Runs even if Play throws, and puts back the earlier setting instead of simply
            // turning the log on.
            Log.IsEnabled = wasLogging;
        }
    }

    private static Simulator Play(int seed)
    {
        Simulator sim = new AutoPlayer(seed).sim;
        sim.UnlockAllHeroes();
        sim.UnlockAllTotems();
        sim.UnlockAllGears();
        // Done early, so that the buying and crafting further down has funds.
        foreach (Currency currency in (Currency[])[sim.mythstones, sim.scraps, sim.credits, sim.tokens, sim.aeons])
            currency.Increment(1e15);
        foreach (HeroDataBase hero in sim.allHeroes)
        {
            hero.evolveLevel = 6;
            sim.BuyEvolveSkin(hero);
        }

        foreach (Rune rune in sim.allRunes)
        {
            sim.AddRune(rune);
            sim.TryUseRune(rune);
        }

        sim.OnGearsChanged();
        ReachStage(sim, STAGE, HERO_LEVEL);
        FillShelves(sim);
        StartChallenges(sim);
        CollectUnlocks(sim);
        return sim;
    }

    /// <summary>The adventure with a full party, and all rewards on the way there.</summary>
    internal static void ReachStage(Simulator sim, int stage, int heroLevel)
    {
        World world = sim.worldStandard;
        // Eleven waves are counted to a stage, so stage 420 loads wave 4620.
        world.activeChallenge.LoadTotWave(stage * 11);
        world.maxStageReached = stage;
        // The gold has to be there before the loops: each runs until its target is reached, so
        // they rely on the purchases going through.
        world.gold.Increment(1e300);
        // Needs enough unlocked heroes to fill the party, as the random pick must not be null;
        // both callers see to unlocks first.
        while (world.heroes.Count < world.activeChallenge.numHeroesMax)
            sim.TryBuyNewHero(sim.GetRandomHeroUnlockedAndNotBought()!);
        foreach (Hero hero in world.heroes)
        {
            while (hero.GetLevel() < heroLevel)
                world.TryUpgradeHero(hero);
        }

        while (world.GetTotemLevel() < heroLevel)
            world.TryUpgradeTotem();
        CollectUnlocks(sim);
    }

    internal static void CollectUnlocks(Simulator sim)
    {
        foreach (Unlock unlock in sim.worldStandard.unlocks)
            sim.TryCollectUnlockReward(unlock);
    }

    private static void FillShelves(Simulator sim)
    {
        // This loop and the two after it have no body because the call does the work, until it
        // returns false.
        while (sim.TryArtifactsUnlockSlot())
        {
        }

        while (sim.TryCraftNewArtifact(false))
        {
        }

        while (sim.TryCraftNewArtifact(true))
        {
        }

        for (int i = 0; i < NUM_TRINKETS; i++)
            sim.allTrinkets.Add(Trinket.GetRandom());
        sim.hasEverOwnedATrinket = true;

        // Trinket i goes to hero i, so there must be at least as many trinkets as heroes.
        for (int i = 0; i < sim.allHeroes.Count; i++)
            sim.TryEquipUnequipTrinket(sim.allTrinkets[i], sim.allHeroes[i]);
        foreach (CharmEffectData charm in sim.GetAllCharms())
        {
            sim.AddCharmCard(charm, NUM_CHARM_CARDS);
            sim.TryUpgradeCharm(charm);
        }
    }

    /// <summary>A time challenge and a rift under way, with the heroes and rings that the adventure leaves.</summary>
    private static void StartChallenges(Simulator sim)
    {
        // The crusade is set up first, and its heroes then count as fielded, so the rift picks
        // from those left over.
        foreach (GameMode mode in (GameMode[])[GameMode.CRUSADE, GameMode.RIFT])
        {
            sim.UnlockGameMode(mode);
            // A gate has no place for a ring.
            TotemDataBase? totem = mode == GameMode.RIFT ? null : sim.allTotems.Find(totem => !sim.allWorlds.Exists(world => world.totem?.GetId() == totem.id));
            List<HeroDataBase> idle = sim.allHeroes.FindAll(hero => !sim.allWorlds.Exists(world => world.heroes.Exists(fielded => fielded.GetId() == hero.id)));
            sim.TrySetupChallenge(mode, totem, [.. idle.Take(sim.GetWorld(mode).activeChallenge.numHeroesMin)]);
        }

        sim.TrySwitchGameMode(GameMode.RIFT);
        for (int i = 0; i < NUM_ACTIVE_CHARMS; i++)
        {
            // The first pick needs no such call; the other four are each started with one.
            if (i > 0)
                sim.worldRift.StartEmergencyCharm();
            sim.TryToPickNextCharmEffects();
            sim.TryToClaimCharm(0);
        }

        Fight(sim);
        sim.TrySwitchGameMode(GameMode.CRUSADE);
        Fight(sim);
        sim.TrySwitchGameMode(GameMode.STANDARD);
    }

    internal static void Fight(Simulator sim)
    {
        // Covers 20 seconds of game time in steps of AutoPlayer.STEP, as fast as the loop can run.
        for (float time = 0f; time < FIGHT_TIME; time += AutoPlayer.STEP)
        {
            sim.Update(AutoPlayer.STEP, null, null);
            sim.ClearSounds();
        }
    }
}
