namespace Simulation;

public partial class Simulator
{
    public int GetNumCollectableAchievements() => throw new NotImplementedException();
    public bool CanCollectAchievement(string id) => throw new NotImplementedException();
    public void TryCollectAchievement(string id, DropPosition dropPosition) => throw new NotImplementedException();
}
