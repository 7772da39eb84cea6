namespace Simulation;

public partial class Simulator
{
    public void UnlockDailies() => hasDailies = true;
    public DailyQuest? GetRandomDailyQuest() => throw new NotImplementedException();
    public bool CanCollectDailyQuest() => dailyQuest != null && dailyQuest.progress >= dailyQuest.goal;
    public void TryCollectDailyQuest(float startX, float startY, float startZ, float invX, float invY, float invZ) => throw new NotImplementedException();
    public double GetSkipDailyCost() => DAILY_SKIP_COSTS[Math.Min(dailySkipCount, 3)];
    public bool CanSkipDailyQuest() => throw new NotImplementedException();
    public void SkipDailyQuest() => throw new NotImplementedException();
    public bool HasQuestOfUpdate() => questOfUpdate != null;
    public void TryToCollectQuestOfUpdate(DropPosition dropPosition) => throw new NotImplementedException();
}
