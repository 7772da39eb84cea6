namespace Simulation;

public static partial class RiftFactory
{
    public const int START_LEVEL = 9;

    /// <summary>Builds all rifts into a world that has not been initialised yet.</summary>
    public static void FillRiftWorld(World worldRift) => throw new NotImplementedException();
}
