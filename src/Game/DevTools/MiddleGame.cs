using Engine.Host;

namespace DevTools;

/// <summary>
/// A game of some weeks: heroes who can still evolve, things to buy that can be afforded, full mines, a quest nearly
/// done, and the lessons about all of that still to come.
/// </summary>
public static class MiddleGame
{
    private const int STAGE = 396;
    private const int HERO_LEVEL = 50;
    private const int NUM_ARTIFACTS = 9;

    public static Simulator Create(int seed)
    {
        // Nobody wants to read of weeks of play.
        bool wasLogging = Log.IsEnabled;
        Log.IsEnabled = false;
        try
        {
            Simulator sim = new AutoPlayer(seed).sim;
            // His heroes are rewards of the road.
            sim.worldStandard.maxStageReached = STAGE;
            LongGame.CollectUnlocks(sim);
            LongGame.ReachStage(sim, STAGE, HERO_LEVEL);
            // What the road paid lands in the purses first.
            LongGame.Fight(sim);
            FillPurses(sim);
            DressHeroes(sim);
            LeaveSomethingToDo(sim);
            TeachAllBut(sim);
            return sim;
        }
        finally
        {
            Log.IsEnabled = wasLogging;
        }
    }

    private static void FillPurses(Simulator sim)
    {
        foreach (Currency currency in (Currency[])[sim.mythstones, sim.scraps, sim.credits, sim.tokens, sim.aeons])
            currency.InitZero();
        sim.mythstones.Increment(2e6);
        for (int i = 0; i < NUM_ARTIFACTS; i++)
        {
            sim.TryArtifactsUnlockSlot();
            sim.TryCraftNewArtifact(false);
        }

        sim.scraps.Increment(6000);
        sim.credits.Increment(2500);
        sim.tokens.Increment(3000);
        sim.aeons.Increment(900);
    }

    /// <summary>Every second hero can go on at once; the others lack gear.</summary>
    private static void DressHeroes(Simulator sim)
    {
        sim.UnlockAllGears();
        for (int i = 0; i < sim.allHeroes.Count; i++)
        {
            HeroDataBase hero = sim.allHeroes[i];
            hero.evolveLevel = i % HeroDataBase.EVOLVE_LEVEL_MAX;
            sim.BuyEvolveSkin(hero);
            hero.equippedSkin = sim.GetHeroEvolveSkin(hero.id, hero.evolveLevel);
            hero.equippedSkin.isRevealed = true;
            List<Gear> gears = sim.GetHeroBoughtGears(hero);
            foreach (Gear gear in gears)
                gear.level = hero.evolveLevel;
            if (i % 2 == 1)
                sim.boughtGears.Remove(gears[0]);
        }

        sim.OnGearsChanged();
    }

    private static void LeaveSomethingToDo(Simulator sim)
    {
        sim.allTrinkets.Add(Trinket.GetRandom());
        sim.hasEverOwnedATrinket = true;
        sim.UnlockDailies();
        sim.dailyQuest = new DailyQuestKillEnemiesEasy();
        sim.dailyQuest.progress = sim.dailyQuest.goal - 3;
        sim.questOfUpdate = new QuestOfUpdateAnniversary01 { progress = 1 };
        sim.UnlockMineScrap();
        sim.UnlockMineToken();
        sim.shopPackOffer = new ShopPackThreePijama { timeStart = TrustedTime.Get() };
        sim.UnlockGameMode(GameMode.CRUSADE);
        sim.UnlockGameMode(GameMode.RIFT);
        sim.numPrestiges = 7;
        sim.maxStagePrestigedAt = 380;
        PlayerStats.OnPrestige(sim.numPrestiges);
        PlayerStats.OnHeroEvolve(sim.allHeroes);
    }

    private static void TeachAllBut(Simulator sim)
    {
        TutorialManager.sim = sim;
        TutorialManager.Done();
        TutorialManager.trinketShop = TutorialManager.TrinketShop.BEFORE_BEGIN;
        TutorialManager.trinketHeroTab = TutorialManager.TrinketHeroTab.BEFORE_BEGIN;
        TutorialManager.mineUnlock = TutorialManager.MineUnlock.BEFORE_BEGIN;
        TutorialManager.dailyUnlock = TutorialManager.DailyUnlock.BEFORE_BEGIN;
        TutorialManager.dailyComplete = TutorialManager.DailyComplete.BEFORE_BEGIN;
    }
}
