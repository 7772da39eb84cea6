/*
 * Runs the simulator with an automatic player. The constructor seeds the random sources, starts a
 * new game and closes the tutorials; after that Play runs many fixed steps, or a caller drives
 * Step frame by frame. Each step makes the taps, moves the clock, updates the simulator and then
 * acts on the new state: rewards, skills, boss, purchases and prestige. The random sources,
 * tutorial state and clock are static, so a second player takes them over from the first, and two
 * cannot run side by side independently.
 */
namespace DevTools;

/// <summary>
/// Plays the adventure without a window, the way a person plays who taps a lot and thinks little. With the same seed
/// every game runs the same way.
/// </summary>
public class AutoPlayer
{
    public const float STEP = 1f / 30f;

    private const float TIME_BETWEEN_TAPS = 0.2f;
    private const float TIME_BETWEEN_BOSS_TRIES = 60f;
    private const float PATIENCE = 300f;

    public readonly Simulator sim = new();

    private readonly Taps taps = new();
    private float tapTimer;
    private float bossTimer;
    private int highestWave;
    private float timeWithoutProgress;

    /// <summary>Starts a new game whose guidance is over.</summary>
    public AutoPlayer(int seed)
    {
        // Both sources are seeded before the game is set up, so that random draws made during the
        // setup already follow the seed.
        GameMath.noSeedSource = new Random(seed);
        Utility.rng = new Random(seed);
        PlayerStats.Initialize();
        TutorialManager.sim = sim;
        sim.InitZero();
        // Sets the clock directly instead of calling Refresh, so it is ready without an answer
        // from the server. Step carries it on from here.
        TrustedTime.Init(GameMath.GetNow());
        FinishTutorial();
        sim.worldStandard.autoSkillDistribute = true;
    }

    /// <summary>Every track that holds anything back.</summary>
    private static void FinishTutorial()
    {
        TutorialManager.first = TutorialManager.First.FIN;
        TutorialManager.hubTab = TutorialManager.HubTab.FIN;
        TutorialManager.modeTab = TutorialManager.ModeTab.FIN;
        TutorialManager.artifactsTab = TutorialManager.ArtifactsTab.FIN;
        TutorialManager.shopTab = TutorialManager.ShopTab.FIN;
        TutorialManager.prestige = TutorialManager.Prestige.FIN;
        TutorialManager.skillScreen = TutorialManager.SkillScreen.FIN;
        TutorialManager.fightBossButton = TutorialManager.FightBossButton.FIN;
        TutorialManager.gearScreen = TutorialManager.GearScreen.FIN;
        TutorialManager.gearGlobalReminder = TutorialManager.GearGlobalReminder.FIN;
        TutorialManager.runeScreen = TutorialManager.RuneScreen.FIN;
        TutorialManager.ringPrestigeReminder = TutorialManager.RingPrestigeReminder.FIN;
        TutorialManager.trinketShop = TutorialManager.TrinketShop.FIN;
        TutorialManager.trinketHeroTab = TutorialManager.TrinketHeroTab.FIN;
        TutorialManager.mythicalArtifactsTab = TutorialManager.MythicalArtifactsTab.FIN;
    }

    public void Play(float seconds)
    {
        // Rounds to whole steps: 10 seconds give 300, while 0.01 seconds give 0.3 and so none.
        int steps = (int)MathF.Round(seconds / STEP);
        for (int i = 0; i < steps; i++)
            Step(STEP);
    }

    /// <summary>One frame of play, for who draws it; screens may ask for something meanwhile.</summary>
    public void Step(float dt, UiCommand? command = null)
    {
        Tap(dt);
        TrustedTime.Increment(dt);
        sim.Update(dt, taps, command);
        // The sounds of this step are dropped here and on the next line, so they do not pile up
        // over a long run.
        sim.ClearSounds();
        UiManager.sounds.Clear();
        World world = sim.worldStandard;
        foreach (Unlock unlock in world.unlocks)
            sim.TryCollectUnlockReward(unlock);
        for (int i = 0; i < world.heroes.Count; i++)
        {
            // Only the skill at index 0 is asked about, while TryUseSkill takes the index of the
            // hero.
            if (world.heroes[i].CanActivateSkill(0))
                sim.TryUseSkill(i);
        }

        GoBackToBoss(world, dt);
        Buy(world);
        Prestige(world, dt);
    }

    private void Tap(float dt)
    {
        // Last frame's tap must go first, or the simulator would receive it again as a new one.
        taps.Reset();
        tapTimer += dt;
        if (tapTimer >= TIME_BETWEEN_TAPS)
        {
            // Subtracting instead of zeroing keeps the remainder, so the average rate holds. A
            // frame makes one tap at most: after a frame of 0.5 seconds, 0.3 stay and the next
            // frame taps again.
            tapTimer -= TIME_BETWEEN_TAPS;
            taps.AddNewSimPos(new Vector3(
                GameMath.GetRandomFloat(0f, 0.6f, GameMath.RandType.NoSeed),
                GameMath.GetRandomFloat(-0.4f, 0.4f, GameMath.RandType.NoSeed),
                0f));
        }
    }

    private void GoBackToBoss(World world, float dt)
    {
        bossTimer += dt;
        if (bossTimer >= TIME_BETWEEN_BOSS_TRIES)
        {
            bossTimer = 0f;
            world.TryGoToBoss();
        }
    }

    /// <summary>Starts over, with what the mythstones buy, when the run has come no further for a while.</summary>
    private void Prestige(World world, float dt)
    {
        if (world.activeChallenge.state == Challenge.State.SETUP)
        {
            // The crafting happens in the condition, so the body is empty and the loop ends at the
            // first refusal.
            while (sim.TryCraftNewArtifact(false))
            {
            }

            // A new run has to count its waves from the start. Were this left at 120, the run
            // would seem to stand still until wave 121.
            highestWave = 0;
            sim.TrySetupChallenge(GameMode.STANDARD, sim.allTotems[0], []);
            return;
        }

        timeWithoutProgress += dt;
        if (world.activeChallenge.GetTotWave() > highestWave)
        {
            highestWave = world.activeChallenge.GetTotWave();
            timeWithoutProgress = 0f;
        }

        // The time goes on growing while prestige is not possible, so it is tried in the first
        // step that allows it after 300 seconds without a new highest wave.
        if (timeWithoutProgress >= PATIENCE && sim.CanPrestigeNow())
            sim.TryPrestige(false);
    }

    private void Buy(World world)
    {
        // A new hero comes before any upgrade as long as there is a free place. If none can be had
        // now, the step goes to the cheapest upgrade instead of saving up. Either way there is one
        // attempt per step.
        if (world.heroes.Count < world.activeChallenge.numHeroesMax && sim.CanGetNewHero())
            sim.TryBuyNewHero(sim.GetRandomHeroUnlockedAndNotBought()!);
        else
            TryBuyingLowestCostThing(world);
    }

    /// <summary>The cheapest of the next hero upgrade, the next ring upgrade and the next world upgrade.</summary>
    public static void TryBuyingLowestCostThing(World world)
    {
        // Heroes are compared with a strict less-than, so the first of equally cheap ones is kept.
        // With no heroes the cost stays infinite.
        Hero? cheapest = null;
        double heroCost = double.PositiveInfinity;
        for (int i = 0; i < world.heroes.Count; i++)
        {
            double cost = world.heroes[i].GetUpgradeCost(true);
            if (cost < heroCost)
            {
                heroCost = cost;
                cheapest = world.heroes[i];
            }
        }

        double totemCost = world.GetTotemUpgradeCost();
        // A negative cost stands for no ring upgrade. Without this change it would count as the
        // cheapest of all.
        if (totemCost < 0)
            totemCost = double.PositiveInfinity;
        double upgradeCost = world.activeChallenge is not ChallengeRift && world.IsNextWorldUpgradeUnlocked()
            ? world.GetNextChallangeUpgradeCost()
            : double.PositiveInfinity;
        // Ties go to the world upgrade, then to the ring: with a hero at 50 and ring and world
        // both at 40, the world upgrade is tried. The choice rests on price alone; the gold at
        // hand is not looked at here.
        if (upgradeCost <= Math.Min(heroCost, totemCost))
            world.TryBuyWorldUpgrade();
        else if (totemCost <= heroCost)
            world.TryUpgradeTotem();
        else if (cheapest != null)
            world.TryUpgradeHero(cheapest);
    }
}
