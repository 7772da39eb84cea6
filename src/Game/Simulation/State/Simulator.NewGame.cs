namespace Simulation;

public partial class Simulator
{
    public void InitZero() => throw new NotImplementedException();
    public void SwitchGameMode(GameMode mode) => throw new NotImplementedException();
    public void UpdateUniversalTotalBonus() => throw new NotImplementedException();
    public float GetFreeLootpackPeriod() => throw new NotImplementedException();
    public void IncreaseNumMythicalArtifactSlots(int numSlotsToUnlock) => numArtifactSlotsMythical += numSlotsToUnlock;
    public void AddBoughtSkin(SkinData skin) => throw new NotImplementedException();
    public void UnlockGameMode(World world) => throw new NotImplementedException();
    public double GetArtifactTotalQuality() => throw new NotImplementedException();
    public void CleanDiscoveredArtifactEffetcs(List<Artifact> artifacts) => throw new NotImplementedException();
    public void LoadTotem(TotemDataBase totemData, World world) => world.LoadTotem(totemData, wornRunes[totemData.id]);
    public void RefreshTrinketEffects() => throw new NotImplementedException();
    public void OnArtifactsChanged() => throw new NotImplementedException();
    public void TryCollectUnlockReward(Unlock unlock) => throw new NotImplementedException();
    public bool CanCollectUnlockReward(Unlock unlock) => throw new NotImplementedException();
}
