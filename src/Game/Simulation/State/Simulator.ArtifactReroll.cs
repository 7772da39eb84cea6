namespace Simulation;

public partial class Simulator
{
    public bool CanAffordArtifactReroll(Artifact artifact) => mythstones.CanAfford(artifact.GetRerollCost());
    public void TryRerollArtifact(Artifact artifact, int rerollIndex) => throw new NotImplementedException();
    public void TryToRerollInHand(int rerollIndex) => throw new NotImplementedException();
    public void TryToSelectArtifact(int handIndex) => throw new NotImplementedException();
    public void TryDecideRerolledArtifact(bool keepNew, bool rerollAgain) => throw new NotImplementedException();
    public Artifact? GetArtifactOnHand(int handIndex) => throw new NotImplementedException();
    public Artifact? GetRerolledArtifact() => rerolledArtifact;
    public int GetRerolledArtifactIndex() => rerolledArtifactIndex;
    public Artifact GetSelectedArtifactToReroll() => artifacts[rerolledArtifactIndex];
}
