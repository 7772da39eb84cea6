namespace Simulation;

/// <summary>Rates a rift against the player's heroes.</summary>
public static class RiftUtility
{
    public static double GetPowerComparison(Simulator sim, World riftWorld, ChallengeRift rift, UniversalTotalBonus universalBonus) =>
        throw new NotImplementedException();

    public static RiftDifficulty GetDifficulty(Simulator sim, World riftWorld, ChallengeRift rift, UniversalTotalBonus universalBonus) =>
        throw new NotImplementedException();

    public static string GetColoredDifficultyName(RiftDifficulty diff) => throw new NotImplementedException();

    public static int GetAverageEvolveLevel(Simulator sim) => throw new NotImplementedException();
}
