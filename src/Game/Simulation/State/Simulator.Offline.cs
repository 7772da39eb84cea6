namespace Simulation;

public partial class Simulator
{
    public void CalculateOffline(float timeInSecondsSinceSave, out Dictionary<GameMode, double> goldEarnings, out Dictionary<GameMode, int> totWaves) => throw new NotImplementedException();
    public void AddOfflineGolds(Dictionary<GameMode, double> offlineEarnings, float offlineEarningsFactor) => throw new NotImplementedException();
    public void AddOfflineCooldowns(float timeDecrement) => throw new NotImplementedException();
    public void AddOfflineTotWavesAdvances(Dictionary<GameMode, int> inc) => throw new NotImplementedException();
}
