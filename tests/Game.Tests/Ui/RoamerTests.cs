using DevTools;

namespace Tests;

/// <summary>Random play of the whole program: in the first hours, after some weeks and after years.</summary>
public sealed class RoamerTests
{
    private const int ACTS = 150;
    private const int LONGEST_LESSON = 300;

    /// <summary>The variable ROAMS asks for more games than the usual ones.</summary>
    public static IEnumerable<object[]> Seeds =>
        Enumerable.Range(1, int.TryParse(System.Environment.GetEnvironmentVariable("ROAMS"), out int count) ? count : 4).Select(seed => new object[] { seed });

    [Theory]
    [MemberData(nameof(Seeds))]
    public void WhateverIsPressedTheGameGoesOn(int seed)
    {
        using Player player = (seed % 3) switch
        {
            0 => new Player(),
            1 => new Player(MiddleGame.Create(seed), isTaught: false),
            _ => new Player(LongGame.Create(seed)),
        };
        if (seed % 3 == 0)
        {
            double start = new Random(seed).Next(LONGEST_LESSON);
            new Beginner(player).PlayUntil(() => PlayerStats.lifeTime > start, 2 * LONGEST_LESSON);
        }
        new Roamer(player, seed).Roam(ACTS);
    }
}
