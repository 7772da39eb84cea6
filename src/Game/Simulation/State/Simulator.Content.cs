namespace Simulation;

public partial class Simulator
{
    private void InitWorlds() => throw new NotImplementedException();
    private void InitData() => throw new NotImplementedException();
}
