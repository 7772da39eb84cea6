namespace Ui;

/// <summary>Collects the rift quest's aeons.</summary>
public class UiCommandCollectRiftReward : UiCommand
{
    public Vector3 invPos;
    public Vector3 startPos;

    public override void Apply(Simulator sim) =>
        sim.TryCollectRiftReward(startPos.X, startPos.Y, startPos.Z, invPos.X, invPos.Y, invPos.Z);
}
