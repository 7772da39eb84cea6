namespace Simulation;

public partial class Simulator
{
    public double GetRegularArtifactCraftCost() => NEW_ARTIFACT_COSTS[GetNumRegularArtifacts()];
    public double GetMythicalArtifactCraftCost() => NEW_MYTHICAL_ARTIFACT_COSTS[GetNumMythicalArtifacts()];
    public bool HaveRoomToCraftRegularArtifact() => GetNumRegularArtifacts() < numArtifactSlots;
    public bool HaveRoomToCraftMythicalArtifact() => GetNumMythicalArtifacts() < numArtifactSlotsMythical;
    public bool CanAffordRegularArtifactCraft() => mythstones.CanAfford(GetRegularArtifactCraftCost());
    public bool CanAffordMythicalArtifactCraft() => mythstones.CanAfford(GetMythicalArtifactCraftCost());
    public bool CanCraftRegularArtifact() => HaveRoomToCraftRegularArtifact() && CanAffordRegularArtifactCraft();
    public bool CanCraftMythicalArtifact() => HaveRoomToCraftMythicalArtifact() && CanAffordMythicalArtifactCraft();
    public bool TryCraftNewArtifact(bool isMythical) => throw new NotImplementedException();
    public bool CanUpgradeArtifact(Artifact artifact) => artifact.CanUpgrade();
    public bool CanAffordArtifactUpgrade(Artifact artifact) => mythstones.CanAfford(artifact.GetUpgradeCost());
    public void TryUpgradeMythicalArtifact(int index) => TryUpgradeMythicalArtifact(GetMythicalArtifacts()[index]);
    public void TryUpgradeMythicalArtifact(Artifact artifact) => throw new NotImplementedException();
    public void TryEnableArtifact(Artifact artifact) => throw new NotImplementedException();
    public void TryDisableArtifact(Artifact artifact) => throw new NotImplementedException();
    public double GetArtifactsUnlockSlotCost() => ARTIFACT_SLOT_COSTS[numArtifactSlots - INITIAL_NUM_ARTIFACT_SLOTS];
    public bool CanArtifactsUnlockSlot() => throw new NotImplementedException();
    public bool TryArtifactsUnlockSlot() => throw new NotImplementedException();
    public List<Artifact> GetArtifacts() => artifacts;
    public List<Artifact> GetRegularArtifacts() => throw new NotImplementedException();
    public List<Artifact> GetMythicalArtifacts() => throw new NotImplementedException();
    public int GetNumRegularArtifacts() => throw new NotImplementedException();
    public int GetNumMythicalArtifacts() => throw new NotImplementedException();
    public int GetNumArtifactSlots() => numArtifactSlots;
    public int GetNumMythicalArtifactSlots() => numArtifactSlotsMythical;
    public bool CanPinArtifact(Artifact artifact) => throw new NotImplementedException();
    public void TryPinArtifact(Artifact artifact) => throw new NotImplementedException();
    public int IsArtifactPinned(Artifact artifact) => throw new NotImplementedException();
    public int ArtifactSorter(Artifact x, Artifact y) => IsArtifactPinned(y).CompareTo(IsArtifactPinned(x));
    public List<Artifact> GetSortedRegularArtifacts() => throw new NotImplementedException();
    public bool HasMythicalTabHint() => worldStandard.maxStageReached >= 200;
    public double GetMaxQualityPerArtifact() => Artifact.ARTIFACT_QP_MAX + universalTotalBonus.qpIncrease;
    public UniversalTotalBonus GetArtifactEffects() => throw new NotImplementedException();
    public void UpdateDiscoveredAndUnusedArtifactAttributes(List<Artifact> artifactsBefore, List<Artifact> artifactsAfter, bool dontRemove) => throw new NotImplementedException();
    public static void ExtractEffectTypes(List<Artifact> artifacts, HashSet<ArtifactEffectType> types) => throw new NotImplementedException();
}
