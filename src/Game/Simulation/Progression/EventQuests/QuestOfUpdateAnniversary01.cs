namespace Simulation;

public class QuestOfUpdateAnniversary01 : QuestOfUpdate
{
    public QuestOfUpdateAnniversary01()
    {
        id = QuestOfUpdateIds.Anniversary01;
        startDate = new DateTime(2018, 3, 5);
        endDate = startDate.AddDays(47);
        goal = 1;
        reward = new UnlockRewardCurrency(CurrencyType.CREDITS, 250) { uiState = UiState.HUB_ACHIEVEMENTS };
    }

    public override void OnPrestige()
    {
        if (!isExpired)
            progress++;
    }

    public override bool IsAvailable(Simulator sim, DateTime now, bool isTimeReady) =>
        base.IsAvailable(sim, now, isTimeReady) && sim.GetMaxStageReached() > 0;
}
