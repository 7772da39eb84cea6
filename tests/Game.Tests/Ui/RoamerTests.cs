using DevTools;

namespace Tests;

/// <summary>Random play of the whole program: in the first minutes, after an evening, some weeks and years.</summary>
public sealed class RoamerTests
{
    private const int ACTS = 150;
    private const int LONGEST_LESSON = 300;
    private const int SHORTEST_EVENING = 600;
    private const int LONGEST_EVENING = 1500;
    private const double RIFT_RECORD = 100.0;

    private static readonly GameMode[] modes = [GameMode.STANDARD, GameMode.CRUSADE, GameMode.RIFT];

    /// <summary>The variable ROAMS asks for other games than the usual ones: 5000 for that many, 5001-9000 for these.</summary>
    public static IEnumerable<object[]> Seeds
    {
        get
        {
            int[] ends = [.. (System.Environment.GetEnvironmentVariable("ROAMS") ?? "4").Split('-').Select(int.Parse)];
            int first = ends.Length > 1 ? ends[0] : 1;
            return Enumerable.Range(first, ends[^1] - first + 1).Select(seed => new object[] { seed });
        }
    }

    [Theory]
    [MemberData(nameof(Seeds))]
    public void WhateverIsPressedTheGameGoesOn(int seed)
    {
        int round = seed / 3;
        using Player player = (seed % 3) switch
        {
            0 when round % 2 == 0 => new Player(PlayEvening(seed), isTaught: false),
            0 => new Player(),
            1 => new Player(TeachRifts(MiddleGame.Create(seed), round), isTaught: false),
            _ => new Player(CreateLongGame(seed, round), isTaught: false),
        };
        if (Player.Sim.worldStandard.totem == null)
        {
            double start = new Random(seed).Next(LONGEST_LESSON);
            new Beginner(player).PlayUntil(() => PlayerStats.lifeTime > start, 2 * LONGEST_LESSON);
        }
        new Roamer(player, seed).Roam(ACTS);
    }

    /// <summary>Whatever he has not outgrown is still to be taught.</summary>
    private static Simulator PlayEvening(int seed)
    {
        var player = new AutoPlayer(seed);
        player.Play(new Random(seed).Next(SHORTEST_EVENING, LONGEST_EVENING));
        TutorialManager.Reset();
        TutorialManager.first = TutorialManager.First.FIN;
        return player.sim;
    }

    /// <summary>In another mode, with what only comes to those who play it.</summary>
    private static Simulator CreateLongGame(int seed, int round)
    {
        Simulator game = LongGame.Create(seed);
        game.TrySwitchGameMode(modes[round % modes.Length]);
        game.numCharmPacks = 3;
        TutorialManager.Done();
        return TeachRifts(game, round);
    }

    /// <summary>Every second one has never heard of rifts; the others have beaten all that they know.</summary>
    private static Simulator TeachRifts(Simulator game, int round)
    {
        if (round % 2 == 0)
        {
            foreach (ChallengeRift rift in game.GetDiscoveredRiftChallenges())
            {
                rift.unlock.GiveReward(game);
                rift.finishingRecord = RIFT_RECORD;
            }
            return game;
        }
        TutorialManager.riftsUnlock = TutorialManager.RiftsUnlock.BEFORE_BEGIN;
        TutorialManager.riftEffects = TutorialManager.RiftEffects.BEFORE_BEGIN;
        TutorialManager.firstCharm = TutorialManager.FirstCharm.BEFORE_BEGIN;
        TutorialManager.charmHub = TutorialManager.CharmHub.BEFORE_BEGIN;
        TutorialManager.firstCharmPack = TutorialManager.FirstCharmPack.BEFORE_BEGIN;
        TutorialManager.charmLevelUp = TutorialManager.CharmLevelUp.BEFORE_BEGIN;
        TutorialManager.aeonDust = TutorialManager.AeonDust.BEFORE_BEGIN;
        TutorialManager.repeatRifts = TutorialManager.RepeatRifts.BEFORE_BEGIN;
        return game;
    }
}
