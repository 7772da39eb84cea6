namespace Simulation;

// The quest for rift dust with its daily bonus, and the discovery of further rifts.
public partial class Simulator
{
    public double GetRiftQuestDustRequired() => GetRiftQuestDustRequired(riftDiscoveryIndex);

    public double GetRiftQuestDustRequired(int discoveryIndex) =>
        RiftQuest.DUST_REQUIRED[Math.Min(discoveryIndex, RiftQuest.DUST_REQUIRED.Length - 1)];

    public bool IsRiftQuestCompleted() => hasRiftQuest && riftQuestDustCollected >= GetRiftQuestDustRequired();

    public double GetRiftQuestProgress(double scoreToAdd) =>
        GameMath.Clamp((riftQuestDustCollected + scoreToAdd) / GetRiftQuestDustRequired(), 0.0, 1.0);

    public double GetCurrentRiftQuestStandardReward() => GetRiftQuestStandardReward(riftDiscoveryIndex);
    public double GetRiftQuestStandardReward(int index) => RiftQuest.AEON_REWARDS[index];
    public double GetRiftRestBonusPerDay() => GetRiftRestBonusPerDay(riftDiscoveryIndex);
    public double GetRiftRestBonusPerDay(int index) => RiftQuest.REST_REWARDS[index];

    public double GetDaysPassedSinceLastTimeRiftRestBonusCollected() =>
        GameMath.DeltaTimeInSecs(TrustedTime.Get(), riftRestRewardCollectedTime) / ONE_DAY;

    public double GetCurrentRiftQuestRestReward() => GetRiftQuestRestReward(riftDiscoveryIndex);

    /// <summary>Grows over a day; the first quest has none.</summary>
    public double GetRiftQuestRestReward(int index) => IsRestBonusAvailable() && TrustedTime.IsReady()
        ? GameMath.Clamp(GetDaysPassedSinceLastTimeRiftRestBonusCollected(), 0.0, 1.0) * GetRiftRestBonusPerDay(index)
        : 0;

    public bool IsRestBonusAvailable() => numRiftQuestsCompleted > 0;
    public bool IsRiftQuestRestBonusCapped() => TrustedTime.IsReady() && GetDaysPassedSinceLastTimeRiftRestBonusCollected() >= 1;

    public void TryCollectRiftReward(float startX, float startY, float startZ, float invX, float invY, float invZ)
    {
        if (!IsRiftQuestCompleted())
            return;
        double reward = GetCurrentRiftQuestRestReward() + GetCurrentRiftQuestStandardReward();
        var dropPosition = new DropPosition
        {
            startPos = new Vector3(startX, startY, startZ),
            endPos = new Vector3(startX, startY - 0.1f, startZ),
            invPos = new Vector3(invX, invY, invZ),
            showSideCurrency = true,
        };
        activeWorld.RainCurrencyOnUi(UiState.HUB, CurrencyType.AEONS, reward, dropPosition);
        if (TrustedTime.IsReady())
            riftRestRewardCollectedTime = TrustedTime.Get();
        numRiftQuestsCompleted++;
        riftQuestDustCollected -= GetRiftQuestDustRequired();
        activeWorld.shouldSoftSave = true;
    }

    public bool IsRiftUnlocked() => worldRift.IsModeUnlocked();
    public bool HasRiftHint() => worldStandard.maxStageReached >= 250;

    private ChallengeRift GetRift(int index) => (ChallengeRift)worldRift.allChallenges[index];

    /// <summary>The rift to play next: the one after the last that was beaten.</summary>
    public int GetLastUnlockedRiftChallengeIndex()
    {
        int last = worldRift.allChallenges.Count - 1;
        for (int i = last; i >= 0; i--)
        {
            if (GetRift(i).unlock.isCollected)
                return Math.Min(i + 1, last);
        }

        return 0;
    }

    public bool HasRiftDiscover() => riftDiscoveryIndex < GetRift(worldRift.allChallenges.Count - 1).discoveryIndex;

    /// <summary>Whether every rift of the current group is beaten and another group follows.</summary>
    public bool IsNextRiftsDiscoverable()
    {
        if (riftDiscoveryIndex >= maxRiftDiscoveryIndex)
            return false;
        bool hasAny = false;
        for (int i = 0; i < worldRift.allChallenges.Count; i++)
        {
            ChallengeRift rift = GetRift(i);
            if (rift.discoveryIndex == riftDiscoveryIndex)
            {
                hasAny = true;
                if (!rift.unlock.isCollected)
                    return false;
            }
        }

        return hasAny;
    }

    public int GetRiftCountWillDiscover()
    {
        int count = 0;
        for (int i = 0; i < worldRift.allChallenges.Count; i++)
        {
            if (GetRift(i).discoveryIndex == riftDiscoveryIndex + 1)
                count++;
        }

        return count;
    }

    /// <summary>They are the first of all rifts.</summary>
    public int GetDiscoveredRiftCount()
    {
        int count = 0;
        while (count < worldRift.allChallenges.Count && GetRift(count).discoveryIndex <= riftDiscoveryIndex)
            count++;
        return count;
    }

    public List<ChallengeRift> GetDiscoveredRiftChallenges()
    {
        var rifts = new List<ChallengeRift>();
        for (int i = 0; i < worldRift.allChallenges.Count; i++)
        {
            if (GetRift(i).discoveryIndex <= riftDiscoveryIndex)
                rifts.Add(GetRift(i));
        }

        return rifts;
    }

    public void DiscoverNextSetOfRifts()
    {
        riftDiscoveryIndex += 1;
        activeWorld.shouldSoftSave = true;
    }
}
