namespace Simulation;

public partial class Simulator
{
    public List<CharmEffectData>? GetNextCharmEffects(int count) => throw new NotImplementedException();
    public void TryToPickNextCharmEffects() => throw new NotImplementedException();
    public void TryToClaimCharm(int index) => throw new NotImplementedException();
}
