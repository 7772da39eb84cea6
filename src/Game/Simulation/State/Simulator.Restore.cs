namespace Simulation;

public partial class Simulator
{
    public void InitLoad(SaveData saveData) => throw new NotImplementedException();
}
