namespace Simulation;

public partial class Simulator
{
    public void TryBuyWorldUpgrade() => activeWorld.TryBuyWorldUpgrade();
    public double GetWorldUpgradeCost() => activeWorld.GetWorldUpgradeCost();
    public bool CanAffordWorldUpgrade() => activeWorld.CanAffordWorldUpgrade();
    public bool IsNextWorldUpgradeUnlocked() => activeWorld.IsNextWorldUpgradeUnlocked();
    public ChallengeUpgrade? GetNextWorldUpgrade() => activeWorld.GetNextWorldUpgrade();
    public ChallengeUpgrade? GetPrevWorldUpgrade() => activeWorld.GetPrevWorldUpgrade();
    public int GetWorldUpgradesTotalNumBought() => activeWorld.GetWorldUpgradesTotalNumBought();
    public string GetWorldUpgradeDescription() => throw new NotImplementedException();
    public bool CanGoToBoss() => activeWorld.CanGoToBoss();
    public void TryGoToBoss() => activeWorld.TryGoToBoss();
    public void TryLeaveBoss() => activeWorld.TryLeaveBoss();
    public float GetBossTimeScale() => activeWorld.GetBossTimeScale();
}
