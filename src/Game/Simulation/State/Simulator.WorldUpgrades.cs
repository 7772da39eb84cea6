namespace Simulation;

public partial class Simulator
{
    private const string REQUIREMENT_COLOR = "eda12bff";

    public void TryBuyWorldUpgrade() => activeWorld.TryBuyWorldUpgrade();
    public double GetWorldUpgradeCost() => activeWorld.GetNextChallangeUpgradeCost();
    public bool CanAffordWorldUpgrade() => activeWorld.CanAffordWorldUpgrade();
    public bool IsNextWorldUpgradeUnlocked() => activeWorld.IsNextWorldUpgradeUnlocked();
    public ChallengeUpgrade? GetNextWorldUpgrade() => activeWorld.GetNextChallangeUpgrade();
    public ChallengeUpgrade? GetPrevWorldUpgrade() => activeWorld.GetPrevChallangeUpgrade();
    public int GetWorldUpgradesTotalNumBought() => activeWorld.activeChallenge.totalGainedUpgrades.numBought;

    /// <summary>What the next world upgrade does, or what it waits for.</summary>
    public string GetWorldUpgradeDescription()
    {
        ChallengeUpgrade? upgrade = GetNextWorldUpgrade();
        if (upgrade == null)
            return LM.Get("UI_BOUGHT_ALL_UPGRADES");
        if (IsNextWorldUpgradeUnlocked())
            return upgrade.GetDescription();
        return activeWorld.gameMode switch
        {
            GameMode.STANDARD => LM.Get("UI_REACH_STAGE_X", Wuxe.cs(upgrade.stageReq.ToString(), REQUIREMENT_COLOR)),
            GameMode.CRUSADE or GameMode.RIFT =>
                LM.Get(upgrade.waveReq > 1 ? "UI_CLEAR_X_WAVES" : "UI_UNLOCK_DEFEAT_WAVES_1", Wuxe.cs(upgrade.waveReq.ToString(), REQUIREMENT_COLOR)),
            _ => throw new NotImplementedException(activeWorld.gameMode.ToString()),
        };
    }

    public bool CanGoToBoss() => activeWorld.activeChallenge.CanGoToBoss();
    public void TryGoToBoss() => activeWorld.TryGoToBoss();
    public void TryLeaveBoss() => activeWorld.TryLeaveBoss();
    public float GetBossTimeScale() => activeWorld.GetBossTimeScale();
}
