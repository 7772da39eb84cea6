/*
 * Estimates how hard a rift is by dividing a rough team strength by a rough enemy strength, then
 * sorts the ratio into a band. GetDifficulty calls GetPowerComparison, which draws on
 * GetAverageEvolveLevel, and GetColoredDifficultyName turns the band into display text. Nothing is
 * stored between calls.
 */
namespace Simulation;

/// <summary>Rates a rift against the player's heroes.</summary>
public static class RiftUtility
{
    /// <summary>What the heroes can deal to what the enemies have; larger is easier.</summary>
    public static double GetPowerComparison(Simulator sim, World riftWorld, ChallengeRift rift, UniversalTotalBonus universalBonus)
    {
        int heroProgress = riftWorld.heroLevelJumps[0][rift.heroStartLevel];
        // The general and the hero damage bonus add up, while charm and mine bonuses multiply
        // afterwards: factors of 2 and 1.5 give 2.5 here, not 3.
        double team = GameMath.PowInt(1.3, heroProgress) * 15 * GameMath.PowInt(1.5, GetAverageEvolveLevel(sim))
            * (universalBonus.damageFactor + (universalBonus.damageHeroFactor - 1));
        team *= universalBonus.charmDamageFactor;
        team *= universalBonus.mineDamageFactor;
        return team / (UnitMath.GetDamageForPower(rift.baseEnemyPower) * 3);
    }

    /// <summary>
    /// Arms are tested from the top with strict bounds, so a ratio of exactly 25 is MEDIUM and
    /// 0.002 is already IMPOSSIBLE.
    /// </summary>
    public static RiftDifficulty GetDifficulty(Simulator sim, World riftWorld, ChallengeRift rift, UniversalTotalBonus universalBonus) =>
        GetPowerComparison(sim, riftWorld, rift, universalBonus) switch
        {
            > 600 => RiftDifficulty.TRIVIAL,
            > 25 => RiftDifficulty.EASY,
            > 1 => RiftDifficulty.MEDIUM,
            > 0.08 => RiftDifficulty.HARD,
            > 0.002 => RiftDifficulty.INSANE,
            _ => RiftDifficulty.IMPOSSIBLE,
        };

    public static string GetColoredDifficultyName(RiftDifficulty diff) => diff switch
    {
        RiftDifficulty.TRIVIAL => Colored("82878FFF", "RIFT_DIFFICULTY_TRIVIAL"),
        RiftDifficulty.EASY => Colored("8FAE47FF", "RIFT_DIFFICULTY_EASY"),
        RiftDifficulty.MEDIUM => Colored("E09028FF", "RIFT_DIFFICULTY_MEDIUM"),
        RiftDifficulty.HARD => Colored("BC5700FF", "RIFT_DIFFICULTY_HARD"),
        RiftDifficulty.INSANE => Colored("C63C31FF", "RIFT_DIFFICULTY_INSANE"),
        RiftDifficulty.IMPOSSIBLE => Colored("9E1713FF", "RIFT_DIFFICULTY_IMPOSSIBLE"),
        _ => "???",
    };

    private static string Colored(string hexCode, string key) => Wuxe.cs("(" + LM.Get(key) + ")", hexCode);

    /// <summary>Heroes that never evolved count as evolved once.</summary>
    public static int GetAverageEvolveLevel(Simulator sim)
    {
        float sum = 0f;
        foreach (HeroDataBase hero in sim.allHeroes)
            sum += Math.Max(1, hero.evolveLevel);
        // The cast drops the fraction: levels 0, 1 and 3 sum to 5 after the floor of one, and 5 /
        // 3 gives 1.
        return (int)(sum / sim.allHeroes.Count);
    }
}
