using DevTools;

namespace Tests;

/// <summary>Random play of the whole program: in the first hours, after some weeks and after years.</summary>
public sealed class RoamerTests
{
    private const int ACTS = 150;
    private const int LONGEST_LESSON = 300;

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
        using Player player = (seed % 3) switch
        {
            0 => new Player(),
            1 => new Player(MiddleGame.Create(seed), isTaught: false),
            _ => new Player(CreateLongGame(seed)),
        };
        if (seed % 3 == 0)
        {
            double start = new Random(seed).Next(LONGEST_LESSON);
            new Beginner(player).PlayUntil(() => PlayerStats.lifeTime > start, 2 * LONGEST_LESSON);
        }
        new Roamer(player, seed).Roam(ACTS);
    }

    private static Simulator CreateLongGame(int seed)
    {
        Simulator game = LongGame.Create(seed);
        game.TrySwitchGameMode(modes[seed / 3 % modes.Length]);
        return game;
    }
}
