namespace Simulation;

public partial class Simulator
{
    public bool MineAnyUnlocked() => mineScrap.unlocked || mineToken.unlocked;
    public bool MineScrapUnlocked() => mineScrap.unlocked;
    public bool MineTokenUnlocked() => mineToken.unlocked;
    public void UnlockMineScrap() => mineScrap.unlocked = true;
    public void UnlockMineToken() => mineToken.unlocked = true;

    public bool CanCollectMine(Mine mine) =>
        mine.unlocked && TrustedTime.IsReady() && GameMath.DeltaTimeInSecs(TrustedTime.Get(), mine.timeCollected) >= mine.period;

    /// <summary>Seconds; -1 when the clock is not ready.</summary>
    public double GetTimeToCollectMine(Mine mine) => TrustedTime.IsReady()
        ? Math.Max(0, mine.period - GameMath.DeltaTimeInSecs(TrustedTime.Get(), mine.timeCollected))
        : -1;

    public void TryCollectMine(Mine mine, DropPosition dropPosition)
    {
        if (!CanCollectMine(mine))
            return;
        isMineEverCollected = true;
        mine.timeCollected = TrustedTime.Get();
        activeWorld.RainCurrencyOnUi(UiState.SHOP_MINE, mine.rewardCurrency, mine.GetReward(), dropPosition);
        activeWorld.shouldSoftSave = true;
    }

    public bool CanUpgradeMine(Mine mine) => mine.GetUpgradeCost() != -1 && aeons.CanAfford(mine.GetUpgradeCost());

    public void TryUpgradeMine(Mine mine)
    {
        if (CanUpgradeMine(mine))
        {
            aeons.Decrement(mine.GetUpgradeCost());
            mine.level++;
            UpdateUniversalTotalBonus();
            activeWorld.shouldSoftSave = true;
        }
    }
}
