namespace Simulation;

public partial class Simulator
{
    /// <summary>The families of achievements with something to collect, and the event quest when it is done.</summary>
    public int GetNumCollectableAchievements()
    {
        int count = questOfUpdate != null && questOfUpdate.IsCompleted() ? 1 : 0;
        foreach (Dictionary<string, bool> family in PlayerStats.achievements)
        {
            foreach ((string id, bool isEarned) in family)
            {
                if (!isEarned)
                    break;
                if (!achievementCollecteds[id])
                {
                    count++;
                    break;
                }
            }
        }

        return count;
    }

    public bool CanCollectAchievement(string id) => PlayerStats.GetAchievement(id) && !achievementCollecteds[id];

    public void TryCollectAchievement(string id, DropPosition dropPosition)
    {
        if (CanCollectAchievement(id))
        {
            achievementCollecteds[id] = true;
            activeWorld.RainCurrencyOnUi(UiState.HUB_ACHIEVEMENTS, CurrencyType.CREDITS, achievementRewards[id], dropPosition);
            activeWorld.shouldSoftSave = true;
        }
    }
}
