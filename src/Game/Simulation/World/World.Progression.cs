namespace Simulation;

public partial class World
{
    public List<Unlock> GetUnlocks() => unlocks;

    /// <summary>The first one that is not collected, else the last.</summary>
    public Unlock? GetNextUnlock()
    {
        if (unlocks.Count == 0)
            return null;
        for (int i = 0; i < unlocks.Count - 1; i++)
        {
            if (!unlocks[i].isCollected)
                return unlocks[i];
        }
        return unlocks[^1];
    }

    public int GetNextUnlockStage()
    {
        int current = activeChallenge.GetStageNumber();
        for (int i = 0; i < unlocks.Count; i++)
        {
            int stage = unlocks[i].GetNextUnlockStage(current);
            if (stage >= 0)
                return stage;
        }
        return -1;
    }

    public int GetNumCollectedUnlocks()
    {
        if (activeChallenge is ChallengeTime)
            return GetFirstOpenChallengeIndex();
        if (activeChallenge is not ChallengeStandard)
            throw new NotImplementedException();
        int count = 0;
        for (int i = 0; i < unlocks.Count; i++)
        {
            if (unlocks[i].isCollected)
                count++;
        }
        return count;
    }

    public ChallengeUpgrade? GetNextChallangeUpgrade() => GetChallengeUpgrade(activeChallenge.totalGainedUpgrades.numBought);

    public ChallengeUpgrade? GetPrevChallangeUpgrade() => GetChallengeUpgrade(activeChallenge.totalGainedUpgrades.numBought - 1);

    private ChallengeUpgrade? GetChallengeUpgrade(int index) =>
        index >= 0 && index < activeChallenge.allUpgrades.Count ? activeChallenge.allUpgrades[index] : null;

    public bool IsNextWorldUpgradeUnlocked()
    {
        ChallengeUpgrade? upgrade = GetNextChallangeUpgrade();
        if (upgrade == null)
            return false;
        switch (gameMode)
        {
            case GameMode.STANDARD:
                int stage = activeChallenge.GetStageNumber();
                return upgrade.stageReq < stage || (upgrade.stageReq == stage && activeChallenge.GetWaveNumber() > 0);
            case GameMode.CRUSADE:
            case GameMode.RIFT:
                return upgrade.waveReq < activeChallenge.GetTotWave();
            default:
                throw new NotImplementedException();
        }
    }

    /// <summary>Applies again what a save says was bought.</summary>
    public void RefreshChallengeUpgrades(int numBought)
    {
        List<ChallengeUpgrade> upgrades = activeChallenge.allUpgrades;
        for (int i = 0; i < Math.Min(numBought, upgrades.Count); i++)
            upgrades[i].Apply(this, activeChallenge.totalGainedUpgrades);
        activeChallenge.totalGainedUpgrades.numBought = numBought;
    }

    /// <summary>Counts the level-ups the player can afford now, not single upgrades.</summary>
    public int GetNumNotificationsHeroesTab()
    {
        int count = CanBuyWorldUpgrade() ? 1 : 0;
        for (int i = 0; i < heroes.Count; i++)
        {
            Hero hero = heroes[i];
            if (hero.GetXpNeedForNextLevel() == hero.xp + 1 && gold.CanAfford(hero.GetUpgradeCost(true)))
                count++;
        }
        if (totem != null && totem.GetXpNeedForNextLevel() == totem.xp + 1 && CanAffordTotemUpgrade())
            count++;
        return count;
    }

    public int GetActiveChallengeIndex() => allChallenges.IndexOf(activeChallenge);

    public int GetChallengeIndex(Challenge challenge) => allChallenges.IndexOf(challenge);

    public void SetActiveChallengeByIndex(int index) => activeChallenge = allChallenges[index];

    public bool IsRiftChallengeUnlocked(int index, int discoveryIndex) =>
        index == 0
        || (discoveryIndex >= ((ChallengeRift)allChallenges[index]).discoveryIndex && index <= GetLatestBeatenRiftChallengeIndex() + 1);

    public bool AreAllChallengesBeaten() =>
        allChallenges.Count == 0 || allChallenges[^1] is ChallengeTime { unlock.isCollected: true };
}
