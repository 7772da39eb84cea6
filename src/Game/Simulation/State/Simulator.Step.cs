namespace Simulation;

public partial class Simulator
{
    public void Update(float dt, Taps tap, UiCommand? uiCommand) => throw new NotImplementedException();
    public bool HasAvailableQuestOfUpdate(DateTime currentTime, bool isTimeReady, out QuestOfUpdate? qou) => throw new NotImplementedException();
    public void AddRiftDust(double amount) => riftQuestDustCollected += amount;
}
