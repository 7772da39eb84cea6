namespace Simulation;

public partial class Simulator
{
    public double GetRiftQuestDustRequired() => GetRiftQuestDustRequired(riftDiscoveryIndex);
    public double GetRiftQuestDustRequired(int discoveryIndex) => throw new NotImplementedException();
    public bool IsRiftQuestCompleted() => throw new NotImplementedException();
    public double GetRiftQuestProgress(double scoreToAdd) => throw new NotImplementedException();
    public double GetCurrentRiftQuestStandardReward() => GetRiftQuestStandardReward(riftDiscoveryIndex);
    public double GetRiftQuestStandardReward(int index) => throw new NotImplementedException();
    public double GetRiftRestBonusPerDay() => GetRiftRestBonusPerDay(riftDiscoveryIndex);
    public double GetRiftRestBonusPerDay(int index) => throw new NotImplementedException();
    public double GetDaysPassedSinceLastTimeRiftRestBonusCollected() => throw new NotImplementedException();
    public double GetCurrentRiftQuestRestReward() => GetRiftQuestRestReward(riftDiscoveryIndex);
    public double GetRiftQuestRestReward(int index) => throw new NotImplementedException();
    public bool IsRestBonusAvailable() => numRiftQuestsCompleted > 0;
    public bool IsRiftQuestRestBonusCapped() => throw new NotImplementedException();
    public void TryCollectRiftReward(float startX, float startY, float startZ, float invX, float invY, float invZ) => throw new NotImplementedException();
    public bool IsRiftUnlocked() => worldRift.IsModeUnlocked();
    public bool HasRiftHint() => worldStandard.maxStageReached >= 250;
    public int GetLastUnlockedRiftChallengeIndex() => throw new NotImplementedException();
    public bool HasRiftDiscover() => throw new NotImplementedException();
    public bool IsNextRiftsDiscoverable() => throw new NotImplementedException();
    public int GetRiftCountWillDiscover() => throw new NotImplementedException();
    public int GetDiscoveredRiftCount() => throw new NotImplementedException();
    public List<ChallengeRift> GetDiscoveredRiftChallenges() => throw new NotImplementedException();
    public void DiscoverNextSetOfRifts() => riftDiscoveryIndex += 1;
}
