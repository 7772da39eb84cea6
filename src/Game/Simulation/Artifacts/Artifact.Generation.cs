namespace Simulation;

public partial class Artifact
{
    public static Artifact CreateRandom(double expectedQuality, List<Artifact> otherArtifacts, UniversalTotalBonus universalTotalBonus) =>
        throw new NotImplementedException();

    public static Artifact CreateMythical(List<Artifact> artifacts, int numMythicalArtifacts) => throw new NotImplementedException();
}
