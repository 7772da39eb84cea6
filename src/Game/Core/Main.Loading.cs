namespace Core;

public partial class Main
{
    public void LoadSim(SaveData? saveData, bool fromServer) => throw new NotImplementedException();
    public void LoadPlayerStats(SaveData saveData) => throw new NotImplementedException();
    public void CheckPlayfabData() => throw new NotImplementedException();
    public void FacebookInitAndActivate() => throw new NotImplementedException();
}
