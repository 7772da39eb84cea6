namespace Simulation;

public partial class Simulator
{
    public bool MineAnyUnlocked() => mineScrap.unlocked || mineToken.unlocked;
    public bool MineScrapUnlocked() => mineScrap.unlocked;
    public bool MineTokenUnlocked() => mineToken.unlocked;
    public void UnlockMineScrap() => mineScrap.unlocked = true;
    public void UnlockMineToken() => mineToken.unlocked = true;
    public bool CanCollectMine(Mine mine) => throw new NotImplementedException();
    public double GetTimeToCollectMine(Mine mine) => throw new NotImplementedException();
    public void TryCollectMine(Mine mine, DropPosition dropPosition) => throw new NotImplementedException();
    public bool CanUpgradeMine(Mine mine) => throw new NotImplementedException();
    public void TryUpgradeMine(Mine mine) => throw new NotImplementedException();
}
