namespace Simulation;

public partial class Simulator
{
    public void PrepareForCloseAndSave() => throw new NotImplementedException();
}
