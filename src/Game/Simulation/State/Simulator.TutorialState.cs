namespace Simulation;

public partial class Simulator
{
    public static void LoadTutorialState(SaveData save) => throw new NotImplementedException();
    public void CheckTutorialState() => throw new NotImplementedException();
}
