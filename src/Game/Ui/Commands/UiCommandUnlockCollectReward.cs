namespace Ui;

/// <summary>Collects an unlock.</summary>
public class UiCommandUnlockCollectReward : UiCommand
{
    public Unlock unlock;

    public override void Apply(Simulator sim) => sim.TryCollectUnlockReward(unlock);
}
