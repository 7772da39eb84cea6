namespace Ui;

/// <summary>Collects the day's quest.</summary>
public class UiCommandCollectDailyQuest : UiCommand
{
    public Vector3 startPos;
    public Vector3 invPos;

    public override void Apply(Simulator sim) =>
        sim.TryCollectDailyQuest(startPos.X, startPos.Y, startPos.Z, invPos.X, invPos.Y, invPos.Z);
}
